import { CallEnded } from './CallEnded';
import { IncomingCallModal } from './IncomingCallModal';
import { MissedCallModal } from './MissedCallModal';
import type { CallLocalState } from './useCallReceiver';
import { useVideoCallReceiver } from './useVideoCallReceiver';
import { useVoiceCallReceiver } from './useVoiceCallReceiver';
import { VideoCall } from './VideoCall';
import { VoiceCall } from './VoiceCall';

/** Of the two kinds of call, the one with the higher number is shown. */
const urgency: Record<CallLocalState, number> = { IDLE: 0, MISSED: 1, DISCONNECTED: 1, INCOMING: 2, IN_CALL: 3 };

/** Shows one call at a time, whatever else comes: the others wait until the patient has hung up. */
export default function CallHandler() {
  const video = useVideoCallReceiver();
  const voice = useVoiceCallReceiver();
  const isVoiceCall = urgency[voice.callState] >= urgency[video.callState];
  const { call, callState, onAnswerCall, onRejectCall, onDismissMissedCall, onEndCallFlow, onRemoteEndCall } = isVoiceCall ? voice : video;

  if (!call) return null;
  const shown = { call, isVoiceCall };
  switch (callState) {
    case 'INCOMING':
      if (!isVoiceCall && video.voipCallHandled) return null;
      return <IncomingCallModal key={call.callId} {...shown} onAnswerCall={onAnswerCall} onRejectCall={onRejectCall} />;
    case 'IN_CALL':
      return 'token' in call ? (
        <VideoCall
          call={call}
          onConnectionFailed={video.onConnectionFailed}
          onLocalDisconnect={onEndCallFlow}
          onReject={onRejectCall}
          onRemoteDisconnect={onRemoteEndCall}
        />
      ) : (
        <VoiceCall call={call} onDisconnect={onEndCallFlow} onRemoteDisconnect={onRemoteEndCall} onReject={onRejectCall} />
      );
    case 'MISSED':
      return <MissedCallModal {...shown} onDismiss={onDismissMissedCall} />;
    default:
      return <CallEnded {...shown} onDismiss={onEndCallFlow} />;
  }
}
