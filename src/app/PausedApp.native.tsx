import { useEffect, type PropsWithChildren } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { onHardwareBack } from '@/platform/hardwareBack';

import { restQueries } from './queryCache';

/**
 * On phones the maintenance page only covers the app. `Activity` would release its films, which cannot be shown again, and let iPhones
 * take the screens down, which the navigation understands as the patient leaving them.
 */
export function PausedApp({ isPaused, children }: PropsWithChildren<{ isPaused: boolean }>) {
  useEffect(() => {
    if (!isPaused) return;
    Keyboard.dismiss();
    const endRest = restQueries();
    const freeBack = onHardwareBack(() => true); // else it would go back below the cover
    return () => {
      endRest();
      freeBack();
    };
  }, [isPaused]);

  return (
    <View aria-hidden={isPaused} style={styles.app}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
