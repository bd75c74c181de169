import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { WrappedError } from '@/core/errors';
import { useApi } from '@/core/server/useApi';
import { removeStorageValue, setStorageValue } from '@/core/storage/storage';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';

import { minutesSince, useLastVideoCall } from './lastCalls';
import { acknowledgeMissedVideoCall, rejectVideoCall } from './requests';
import { useCallReceiver } from './useCallReceiver';
import { useVoipHandler } from './useVoipHandler';

export class VideoCallReceiverError extends WrappedError {
  constructor(message: string, cause?: unknown) {
    super('VideoCallReceiverError', message, cause);
  }
}

const ignore = () => {}; // the storage has reported it

/** Receives video calls: the physiotherapist makes them, the patient answers or declines. */
export function useVideoCallReceiver() {
  const { api, escalateError } = useApi();
  const { id: userId } = useUser();
  const { data: last, refetch } = useLastVideoCall();
  const receiver = useCallReceiver(last);
  const { call, callState } = receiver;

  const noteNews = useEffectEvent(() => {
    const details = { appState: AppState.currentState, callId: last?.callId };
    if (last?.callState === 'ringing') analytics.track(AnalyticEvents.VIDEO_CALL.INCOMING, details);
    if (last?.callState === 'missed') analytics.track(AnalyticEvents.VIDEO_CALL.MISSED, details);
    if (last?.callState !== 'expired') return;
    reportError(new VideoCallReceiverError(`ignored a ${minutesSince(last.createdAt)} minutes old call in ringing state`), 'warn');
  });
  useEffect(() => noteNews(), [last?.callId, last?.callState]);

  function onAnswerCall() {
    if (call) setStorageValue('VIDEO_CALL_LAST_ANSWERED_ID', call.callId).catch(ignore);
    receiver.onAnswerCall();
  }
  /** Else the next start would join the call again. */
  const forgetAnswer = () => void removeStorageValue('VIDEO_CALL_LAST_ANSWERED_ID').catch(ignore);
  function onEndCallFlow() {
    forgetAnswer();
    receiver.onEndCallFlow();
  }
  function onConnectionFailed() {
    if (call?.wasAnswered) return onEndCallFlow(); // otherwise it would be joined again automatically, over and over
    forgetAnswer();
    receiver.onConnectionFailed();
    void refetch();
  }
  function endWith(request: typeof rejectVideoCall) {
    onEndCallFlow();
    if (call) request(api, call.callId).catch((error: unknown) => escalateError(error, null));
  }
  const onRejectCall = () => endWith(rejectVideoCall);

  const { voipCallHandled } = useVoipHandler({
    userId,
    callState,
    onAnswerCall,
    onEndCall: onRejectCall,
    onNotificationReceived: () => void refetch(),
  });

  return {
    ...receiver,
    voipCallHandled,
    onAnswerCall,
    onRejectCall,
    onDismissMissedCall: () => endWith(acknowledgeMissedVideoCall),
    onEndCallFlow,
    onConnectionFailed,
  };
}
