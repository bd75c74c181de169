import { useState } from 'react';

/** A call as the server tells of it. */
export interface Call {
  callId: number;
  callState: string;
  callerAvatarUrl?: string | null;
  callerFirstName?: string | null;
  callerLastName?: string | null;
  wasAnswered?: boolean;
}

/** What the patient sees of a call. DISCONNECTED: it has ended, but not by the patient. */
export type CallLocalState = 'IDLE' | 'INCOMING' | 'IN_CALL' | 'MISSED' | 'DISCONNECTED';

const isOver = ({ callState }: Call) => ['completed', 'rejected', 'acknowledged'].includes(callState);

/**
 * Follows the last call of one kind. While the patient is in a call, other calls change nothing. A call that the patient has dealt with
 * does not come back, even if the server still says that it rings.
 */
export function useCallReceiver<C extends Call>(last: C | null | undefined) {
  const [answered, setAnswered] = useState<{ call: C; hasEnded: boolean }>();
  const [settledId, setSettledId] = useState<number>();

  const isAnswered = answered !== undefined && answered.call.callId === last?.callId;
  const news = last && !isAnswered && last.callId !== settledId ? last : undefined;
  const answer = (call: C) => setAnswered({ call, hasEnded: false });
  const onRemoteEndCall = () => setAnswered(now => now && { ...now, hasEnded: true });

  if (last && isAnswered && !answered.hasEnded) {
    if (isOver(last)) onRemoteEndCall();
    if (last.callState === 'missed') setAnswered(undefined);
  }
  if (!answered && news?.callState === 'ringing' && news.wasAnswered) answer(news);

  function look(): { callState: CallLocalState; call?: C } {
    if (answered && !answered.hasEnded) return { callState: 'IN_CALL', call: answered.call };
    if (news?.callState === 'ringing') return { callState: 'INCOMING', call: news };
    if (answered) return { callState: 'DISCONNECTED', call: answered.call };
    if (news?.callState === 'missed') return { callState: 'MISSED', call: news };
    return { callState: 'IDLE' };
  }
  const { callState, call } = look();

  return {
    callState,
    call,
    onAnswerCall: () => call && answer(call),
    /** The patient is done with the call: declined, hung up or read about. */
    onEndCallFlow() {
      setSettledId(call?.callId);
      setAnswered(undefined);
    },
    onRemoteEndCall,
    /** The call rings again if the caller is still waiting. */
    onConnectionFailed: () => setAnswered(undefined),
  };
}
