import { z } from 'zod';

import { AssertStatus, assertRead, parseJSON, schemaResponseHandler, StatusCode } from '@/core/server/answers';
import type { Api, ResponseHandler } from '@/core/server/api';
import { UnexpectedResponse } from '@/core/server/errors';
import { path } from '@/core/server/path';
import { reportError } from '@/core/telemetry/trace';

/** Gives null for a call that the server does not know, which is no failure, and for one that cannot be read: it must not ring on. */
const orNull =
  <S extends z.ZodType>(schema: S): ResponseHandler<z.output<S> | null> =>
  async answer => {
    if (answer.status === StatusCode.NotFound) return null;
    try {
      return await parseJSON(answer, schema, assertRead);
    } catch (error) {
      if (!(error instanceof UnexpectedResponse)) throw error;
      reportError(error, 'warn');
      return null;
    }
  };

const callerSchema = z.object({
  caller_avatar_url: z.string().nullish(),
  caller_first_name: z.string().nullish(),
  caller_last_name: z.string().nullish(),
});
const readCaller = (caller: z.output<typeof callerSchema>) => ({
  callerAvatarUrl: caller.caller_avatar_url,
  callerFirstName: caller.caller_first_name,
  callerLastName: caller.caller_last_name,
});

const videoCallSchema = callerSchema
  .extend({
    call: z.object({
      id: z.number(),
      receiver_token: z.string(),
      state: z.enum(['created', 'ringing', 'ongoing', 'completed', 'missed', 'rejected']),
      created_at: z.string(),
      acknowledged_missed_at: z.string().nullable(),
    }),
  })
  .transform(({ call, ...caller }) => ({
    ...readCaller(caller),
    callId: call.id,
    callState: call.state === 'missed' && call.acknowledged_missed_at ? ('acknowledged' as const) : call.state,
    token: call.receiver_token,
    createdAt: call.created_at,
  }));
export type VideoCallRecord = z.output<typeof videoCallSchema>;

const voiceCallSchema = callerSchema
  .extend({ call: z.object({ id: z.number(), identifier: z.string(), state: z.string() }) })
  .transform(({ call, ...caller }) => ({
    ...readCaller(caller),
    callId: call.id,
    callState: call.state,
    callIdentifier: call.identifier,
  }));
export type VoiceCallRecord = z.output<typeof voiceCallSchema>;

export const getLastVideoCall = (api: Api) => api('video_calls/last_call', { method: 'GET' }, orNull(videoCallSchema));

export const rejectVideoCall = (api: Api, callId: number) => api(path`video_calls/${callId}/reject`, { method: 'POST' }, AssertStatus.OK);

export const acknowledgeMissedVideoCall = (api: Api, callId: number) =>
  api(path`video_calls/${callId}/acknowledge_missed`, { method: 'POST' }, AssertStatus.OK);

export const getLastVoiceCall = (api: Api) => api('app_to_app_calls/last_call', { method: 'GET' }, orNull(voiceCallSchema));

/** The id may come from a push message. */
export const getVoiceCallById = (api: Api, callId: number | string) =>
  api(path`app_to_app_calls/${callId}`, { method: 'GET' }, orNull(voiceCallSchema));

export const rejectVoiceCall = (api: Api, callId: number) =>
  api(path`app_to_app_calls/${callId}/reject`, { method: 'POST' }, AssertStatus.OK);

/** The token that opens the line for the call with this identifier. */
export const getTwilioToken = (api: Api, identifier: string) =>
  api('app_to_app_calls/token', { method: 'POST', body: { identifier } }, schemaResponseHandler(z.object({ token: z.string().min(1) })));
