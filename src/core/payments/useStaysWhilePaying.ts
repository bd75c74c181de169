import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { useHardwareBack } from '../device/useHardwareBack';

/**
 * Keeps the patient on the screen while money is on its way: closing, back, the phone's and the browser's back button do nothing.
 * Wrap the payment alone in the function it gives; what leads on from the screen comes after it.
 */
export function useStaysWhilePaying() {
  const navigation = useNavigation();
  const isPaying = useRef(false);
  useHardwareBack(useCallback(() => isPaying.current, []));
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (isPaying.current) event.preventDefault();
      }),
    [navigation],
  );

  return useCallback(
    async <T>(payment: () => Promise<T>): Promise<T> => {
      isPaying.current = true;
      navigation.setOptions({ gestureEnabled: false }); // an iPhone's swipe would not ask
      try {
        return await payment();
      } finally {
        isPaying.current = false;
        navigation.setOptions({ gestureEnabled: undefined });
      }
    },
    [navigation],
  );
}
