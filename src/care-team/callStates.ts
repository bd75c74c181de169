/** Where the receiver of video calls stands. */
export const VideoCallLocalState = {
  IDLE: 'IDLE',
  INCOMING: 'INCOMING',
  IN_CALL: 'IN_CALL',
  MISSED: 'MISSED',
  DISCONNECTED: 'DISCONNECTED',
} as const;
export type VideoCallLocalState = (typeof VideoCallLocalState)[keyof typeof VideoCallLocalState];

/** Where the handler of voice calls stands. DISCONNECTED: ended from the other side. */
export const VoiceCallLocalState = {
  RINGING: 'RINGING',
  PATIENT_DISCONNECTED: 'PATIENT_DISCONNECTED',
  IDLE: 'IDLE',
  DISCONNECTED: 'DISCONNECTED',
  CONNECTED_IN_FOREGROUND: 'CONNECTED_IN_FOREGROUND',
  MISSED: 'MISSED',
  CONNECTED_IN_BACKGROUND: 'CONNECTED_IN_BACKGROUND',
} as const;
export type VoiceCallLocalState = (typeof VoiceCallLocalState)[keyof typeof VoiceCallLocalState];

/** Where the query cache holds the last video call. */
export const LastVideoCallKey = 'lastVideoCallKey';
