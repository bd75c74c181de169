import { z } from 'zod';

import { assertRead, parseJSON, schemaResponseHandler, StatusCode } from '@/core/server/answers';
import type { Api, ResponseHandler } from '@/core/server/api';
import { path } from '@/core/server/path';

const voiceCallSchema = z
  .object({
    call: z.object({ id: z.number(), identifier: z.string(), state: z.string() }),
    caller_avatar_url: z.string().nullish(),
    caller_first_name: z.string().nullish(),
    caller_last_name: z.string().nullish(),
  })
  .transform(({ call, ...caller }) => ({
    callId: call.id,
    callIdentifier: call.identifier,
    callState: call.state,
    callerAvatarUrl: caller.caller_avatar_url,
    callerFirstName: caller.caller_first_name,
    callerLastName: caller.caller_last_name,
  }));
export type VoiceCallRecord = z.output<typeof voiceCallSchema>;

/** Asked at each start and return to the app, so a call that is no longer known is no failure. */
const voiceCallOrNull: ResponseHandler<VoiceCallRecord | null> = async answer =>
  answer.status === StatusCode.NotFound ? null : parseJSON(answer, voiceCallSchema, assertRead);

export const getLastVoiceCall = (api: Api) => api('app_to_app_calls/last_call', { method: 'GET' }, voiceCallOrNull);

/** The id may come from a push message. */
export const getVoiceCallById = (api: Api, callId: number | string) =>
  api(path`app_to_app_calls/${callId}`, { method: 'GET' }, voiceCallOrNull);

/** The token that opens the line for the call with this identifier. */
export const getTwilioToken = (api: Api, identifier: string) =>
  api('app_to_app_calls/token', { method: 'POST', body: { identifier } }, schemaResponseHandler(z.object({ token: z.string().min(1) })));
