import { useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useId, useRef, useState } from 'react';

import { useHardwareBack } from './device/useHardwareBack';

/** How many requests are being sent, and what waits for their end. */
let sendings = 0;
const waiting: (() => void)[] = [];

/**
 * Opens something from outside, such as a tapped message, once nothing is being sent. Sooner it would close the form, and the patient could
 * send the same again from a new one.
 */
export function openAfterSending(open: () => void) {
  waiting.push(open);
  openWaiting();
}
function openWaiting() {
  if (sendings === 0) waiting.splice(0).forEach(open => open());
}
function endSending() {
  sendings -= 1;
  openWaiting();
}

/**
 * Keeps the patient on the screen while a payment, or an answer that leads on, is being sent: its cross and all back buttons do nothing.
 * Wrap the request in `whileSending`, and navigate after it. `Locked` keeps the entries unchanged meanwhile.
 */
export function useStaysWhileSending() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { setPreventRemove, notifyPreventRemove } = usePreventRemoveContext();
  const id = useId();
  const isLocked = useRef(false); // no state: it is read in the very moment in which the patient, or the app, wants to leave
  const [isSending, setIsSending] = useState(false);
  useHardwareBack(useCallback(() => isLocked.current, []));
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (isLocked.current) event.preventDefault();
      }),
    [navigation],
  );

  const whileSending = useCallback(
    async <T>(request: () => Promise<T>): Promise<T> => {
      const lock = (locked: boolean) => {
        isLocked.current = locked;
        setIsSending(locked);
        setPreventRemove(id, key, locked); // an iPhone's swipe asks nobody else
        notifyPreventRemove();
      };
      let hasFailed = true;
      sendings += 1;
      lock(true);
      try {
        const answer = await request();
        hasFailed = false;
        return answer;
      } finally {
        lock(false);
        // After a failure, what waits opens first: it would otherwise close the message about the failure. After a success the next page
        // comes first, if only for a moment: it may begin the treatment that was paid.
        if (hasFailed) endSending();
        else setTimeout(endSending);
      }
    },
    [id, key, setPreventRemove, notifyPreventRemove],
  );
  return { whileSending, isSending };
}
