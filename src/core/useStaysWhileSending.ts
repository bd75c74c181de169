import { useNavigation, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useId, useRef, useState } from 'react';

import { useHardwareBack } from './device/useHardwareBack';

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
      lock(true);
      try {
        return await request();
      } finally {
        lock(false);
      }
    },
    [id, key, setPreventRemove, notifyPreventRemove],
  );
  return { whileSending, isSending };
}
