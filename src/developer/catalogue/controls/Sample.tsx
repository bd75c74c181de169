import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { H4 } from '@/design-system/typography/H4';

/** All states of one control. */
export function Control({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.control}>
      <H4 role="heading" aria-level={3}>
        {name}
      </H4>
      {children}
    </View>
  );
}

/** One control in one state. */
export function Sample({ state, children }: { state: string; children: ReactNode }) {
  return (
    <View>
      <Caption style={styles.state}>{state}</Caption>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { gap: SpacingScale.sm2, marginBottom: SpacingScale.xl },
  state: { marginBottom: SpacingScale.xsm },
});
