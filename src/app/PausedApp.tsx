import { useEffect, type PropsWithChildren } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { onHardwareBack } from '@/platform/hardwareBack';

import { restQueries } from './queryCache';

/**
 * The maintenance page only covers the app, and the patient goes on where they were. `Activity` would end its effects: films would be
 * released, late answers dropped as if their screen were closed, and the navigation would take its screens for gone.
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
    <View aria-hidden={isPaused} style={[styles.app, isPaused && unreachable]}>
      {children}
    </View>
  );
}

/** Also for the keyboard of browsers. Their lists keep their size. */
const unreachable: object = { visibility: 'hidden' };

const styles = StyleSheet.create({ app: { flex: 1 } });
