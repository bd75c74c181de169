import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useHardwareBack } from '../device/useHardwareBack';

const nothing = { pointerEvents: 'none' } as const;

/**
 * Keeps the patient on the screen while money is on its way: closing, back, the phone's and the browser's back button do nothing.
 * Wrap the payment in `whilePaying`; what leads on from the screen comes after it. `untouchable` is the style of all that must not be
 * changed meanwhile.
 */
export function useStaysWhilePaying() {
  const navigation = useNavigation();
  const isLocked = useRef(false); // asked in the very moment in which the patient, or the app, wants to leave
  const [isPaying, setPaying] = useState(false);
  useHardwareBack(useCallback(() => isLocked.current, []));
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (isLocked.current) event.preventDefault();
      }),
    [navigation],
  );

  const whilePaying = useCallback(
    async <T>(payment: () => Promise<T>): Promise<T> => {
      const lock = (locked: boolean) => {
        isLocked.current = locked;
        setPaying(locked);
        navigation.setOptions({ gestureEnabled: locked ? false : undefined }); // an iPhone's swipe would not ask
      };
      lock(true);
      try {
        return await payment();
      } finally {
        lock(false);
      }
    },
    [navigation],
  );
  return { whilePaying, untouchable: isPaying && nothing };
}
