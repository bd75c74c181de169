import type { CallLocalState } from './useCallReceiver';

interface VoipEvents {
  userId: number;
  callState: CallLocalState;
  onAnswerCall: () => void;
  onEndCall: () => void;
  onNotificationReceived: () => void;
}

/** The place for the phone's own screen for incoming video calls. The app has none yet, so its own window rings. */
export const useVoipHandler = (_events: VoipEvents) => ({ voipCallHandled: false });
