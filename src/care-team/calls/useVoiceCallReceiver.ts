import { useQuery } from '@tanstack/react-query';

import { useApi } from '@/core/server/useApi';
import { setStorageValue } from '@/core/storage/storage';

import { useLastVoiceCall, voiceToken } from './lastCalls';
import { rejectVoiceCall } from './requests';
import { useCallReceiver } from './useCallReceiver';

/** Receives voice calls, which the physiotherapist makes from app to app. */
export function useVoiceCallReceiver() {
  const { api, escalateError } = useApi();
  const { data: last } = useLastVoiceCall();
  const receiver = useCallReceiver(last);
  const { call, callState, onEndCallFlow } = receiver;

  useQuery({ ...voiceToken(api, call?.callIdentifier ?? ''), enabled: callState === 'INCOMING' });

  return {
    ...receiver,
    onRejectCall() {
      onEndCallFlow();
      if (call) rejectVoiceCall(api, call.callId).catch((error: unknown) => escalateError(error, null));
    },
    onDismissMissedCall() {
      onEndCallFlow();
      // The storage has reported a failure.
      if (call) setStorageValue('IS_LAST_MISSED_VOICE_CALL_DISMISSED', String(call.callId)).catch(() => {});
    },
  };
}
