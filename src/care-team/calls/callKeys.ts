/** Where the query cache holds the last call of each kind. A push message makes them old. */
export const LastVideoCallKey = 'lastVideoCallKey';
export const LastVoiceCallKey = 'lastVoiceCallKey';
