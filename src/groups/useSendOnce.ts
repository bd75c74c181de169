import { useState } from 'react';

import { RequestError, TimeoutError } from '@/core/server/errors';

interface Written {
  id: number;
  text: string | null;
  myPost: boolean;
}

interface Sending {
  text: string;
  /** What stands there already, as far as this device knows. */
  held: readonly Written[];
  /** What the server has now. */
  read: () => Promise<readonly Written[]>;
  send: () => Promise<unknown>;
}

function createSender() {
  let unanswered: { text: string; known: ReadonlySet<number> } | undefined;

  return async ({ text, held, read, send }: Sending) => {
    const earlier = unanswered?.text === text ? unanswered : undefined;
    const known = earlier?.known ?? new Set(held.map(({ id }) => id));
    const hasArrived = earlier && (await read()).some(one => one.myPost && (one.text ?? '') === text && !known.has(one.id));
    unanswered = undefined;
    if (hasArrived) return;
    try {
      await send();
    } catch (error) {
      if (error instanceof RequestError || error instanceof TimeoutError) unanswered = { text, known };
      throw error;
    }
  };
}

/** On a bad line only the answer may be lost: when the patient sends the same again, this first looks whether it has arrived. */
export function useSendOnce() {
  const [sendOnce] = useState(createSender);
  return sendOnce;
}
