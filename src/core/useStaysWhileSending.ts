import { useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useId, useRef, useState } from 'react';

import { useHardwareBack } from './device/useHardwareBack';

/** How much is on its way, and what waits for its end. */
let sendings = 0;
const waiting: (() => void)[] = [];

/**
 * Opens what comes from outside, such as a tapped message, as soon as nothing is on its way. It would close the form, and the patient could
 * send the same again from the one opened anew.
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
 * Keeps the patient on the screen while a payment, or an answer that leads on, is on its way: closing, back, the phone's and the
 * browser's back button do nothing. Wrap the request in `whileSending`; what leads on from the screen comes after it. What is entered
 * stands in `Locked` meanwhile.
 */
export function useStaysWhileSending() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { setPreventRemove, notifyPreventRemove } = usePreventRemoveContext();
  const id = useId();
  const isLocked = useRef(false); // asked in the very moment in which the patient, or the app, wants to leave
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
        // What waits opens first after a failure, or it would close the message that tells of it. After a success the next page has to
        // stand before, if only for a moment: it may be what begins the treatment that was paid.
        if (hasFailed) endSending();
        else setTimeout(endSending);
      }
    },
    [id, key, setPreventRemove, notifyPreventRemove],
  );
  return { whileSending, isSending };
}
