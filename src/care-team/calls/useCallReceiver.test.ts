import { act, renderHook } from '@testing-library/react';

import { useCallReceiver, type Call } from './useCallReceiver';

const call = (callId: number, callState: string, wasAnswered = false): Call => ({ callId, callState, wasAnswered });

type Receiver = ReturnType<typeof useCallReceiver>;
/** What the server says next, or what the patient does. */
type Step = Call | null | keyof { [K in keyof Receiver as Receiver[K] extends () => unknown ? K : never]: true };

test.each<{ what: string; steps: Step[]; seen: string }>([
  {
    what: 'rings, is given up and read about',
    steps: [call(1, 'ringing'), call(1, 'missed'), 'onEndCallFlow'],
    seen: 'INCOMING MISSED IDLE',
  },
  { what: 'is answered on another device', steps: [call(1, 'ringing'), call(1, 'ongoing')], seen: 'INCOMING IDLE' },
  {
    what: 'is declined, while an older answer still says that it rings',
    steps: [call(1, 'ringing'), 'onEndCallFlow', call(1, 'ringing')],
    seen: 'INCOMING IDLE IDLE',
  },
  {
    what: 'goes on while others come, the last of which rings afterwards',
    steps: [call(1, 'ringing'), 'onAnswerCall', call(2, 'missed'), call(3, 'ringing'), 'onEndCallFlow'],
    seen: 'INCOMING IN_CALL IN_CALL IN_CALL INCOMING',
  },
  {
    what: 'ends from the other side, and the next one does not wait for a press',
    steps: [call(1, 'ringing'), 'onAnswerCall', call(1, 'ongoing'), 'onRemoteEndCall', call(1, 'completed'), call(2, 'ringing')],
    seen: 'INCOMING IN_CALL IN_CALL DISCONNECTED DISCONNECTED INCOMING',
  },
  { what: 'is given up before it stands', steps: [call(1, 'ringing'), 'onAnswerCall', call(1, 'missed')], seen: 'INCOMING IN_CALL MISSED' },
  {
    what: 'cannot be connected, rings again, and is given up',
    steps: [call(1, 'ringing'), 'onAnswerCall', 'onConnectionFailed', call(1, 'missed')],
    seen: 'INCOMING IN_CALL INCOMING MISSED',
  },
  {
    what: 'was answered before a restart',
    steps: [call(1, 'ringing', true), 'onEndCallFlow', call(1, 'ringing', true)],
    seen: 'IN_CALL IDLE IDLE',
  },
  { what: 'has never been', steps: [null], seen: 'IDLE' },
])('a call $what', ({ steps, seen }) => {
  const { result, rerender } = renderHook(({ last }: { last: Call | null | undefined }) => useCallReceiver(last), {
    initialProps: { last: undefined as Call | null | undefined },
  });
  const states = steps.map(step => {
    if (typeof step === 'string') act(result.current[step] as () => void);
    else rerender({ last: step });
    return result.current.callState;
  });
  expect(states.join(' ')).toBe(seen);
});
