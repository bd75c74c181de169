import { useEffect, type PropsWithChildren } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { onHardwareBack } from '@/platform/hardwareBack';

import { restQueries } from './queryCache';

/**
 * Keeps the app mounted below the maintenance page, so that the patient goes on where they were. `Activity` would end its effects: that
 * releases films, drops late answers and unsettles the navigation.
 */
export function PausedApp({ isPaused, children }: PropsWithChildren<{ isPaused: boolean }>) {
  useEffect(() => {
    if (!isPaused) return;
    Keyboard.dismiss();
    const endRest = restQueries();
    const freeBack = onHardwareBack(() => true); // it would go back in the app below the maintenance page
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

/** Out of reach of a browser's keyboard, too. Unlike `display: none`, it leaves lists their size. */
const unreachable: object = { visibility: 'hidden' };

const styles = StyleSheet.create({ app: { flex: 1 } });
