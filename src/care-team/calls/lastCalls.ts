import { queryOptions, useQuery } from '@tanstack/react-query';
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import type { Api } from '@/core/server/api';
import { useApi } from '@/core/server/useApi';
import { getStorageValue, removeStorageValue } from '@/core/storage/storage';

import { LastVideoCallKey, LastVoiceCallKey } from './callKeys';
import {
  getLastVideoCall,
  getLastVoiceCall,
  getTwilioToken,
  getVoiceCallById,
  type VideoCallRecord,
  type VoiceCallRecord,
} from './requests';

dayjs.extend(utc);

/** After so many minutes, a call that still counts as ringing is ignored. */
const longestRinging = 20;
export const minutesSince = (time: string) => dayjs().diff(dayjs.utc(time), 'minute', true);

const ignore = () => undefined; // the storage has reported it

export interface FoundVideoCall extends Omit<VideoCallRecord, 'callState'> {
  callState: VideoCallRecord['callState'] | 'expired';
  /** The patient has answered it before the app was started anew. */
  wasAnswered?: boolean;
}

async function findVideoCall(api: Api, before: FoundVideoCall | null = null): Promise<FoundVideoCall | null> {
  const call = await getLastVideoCall(api);
  if (call?.callState !== 'ringing') return call;
  if (minutesSince(call.createdAt) > longestRinging) return { ...call, callState: 'expired' };
  const wasAnswered = call.callId === (await getStorageValue('VIDEO_CALL_LAST_ANSWERED_ID').catch(ignore));
  // It has been ringing here, so it was answered in another tab: this one must not open the camera as well.
  if (wasAnswered && before?.callId === call.callId && !before.wasAnswered) return { ...call, callState: 'ongoing' };
  return { ...call, wasAnswered };
}

/** The call that a push message has told of, as long as it rings; else the last one. */
export async function findVoiceCall(api: Api): Promise<VoiceCallRecord | null> {
  const told = await getStorageValue('LAST_INCOMING_VOICE_CALL').catch(ignore);
  const toldCall = told?.identifier && told.callId ? await getVoiceCallById(api, told.callId) : null;
  if (toldCall?.callState === 'ringing') return toldCall;
  if (told) await removeStorageValue('LAST_INCOMING_VOICE_CALL').catch(ignore);

  const last = await getLastVoiceCall(api);
  if (last?.callState !== 'missed') return last;
  const dismissed = await getStorageValue('IS_LAST_MISSED_VOICE_CALL_DISMISSED').catch(ignore);
  return String(last.callId) === dismissed ? { ...last, callState: 'acknowledged' } : last;
}

const whileRinging = 5_000;
const otherwise = 30_000;

/** The physiotherapist's last video call, if there ever was one. */
export function useLastVideoCall() {
  const { api } = useApi();
  return useQuery({
    queryKey: [LastVideoCallKey],
    queryFn: ({ client }) => findVideoCall(api, client.getQueryData([LastVideoCallKey])),
    refetchInterval: ({ state }) => (state.data?.callState === 'ringing' ? whileRinging : otherwise),
    refetchOnWindowFocus: 'always',
  });
}

/** Push messages announce voice calls, so the server is asked regularly only while one rings. */
export function useLastVoiceCall() {
  const { api } = useApi();
  return useQuery({
    queryKey: [LastVoiceCallKey],
    queryFn: () => findVoiceCall(api),
    refetchInterval: ({ state }) => (state.data?.callState === 'ringing' ? whileRinging : false),
    refetchOnWindowFocus: 'always',
  });
}

/** Fetched while the call rings, so that it is there when the patient answers. */
export const voiceToken = (api: Api, identifier: string) =>
  queryOptions({
    queryKey: ['voiceToken', identifier],
    queryFn: async () => (await getTwilioToken(api, identifier)).token,
    staleTime: Infinity,
    retry: 1,
  });
