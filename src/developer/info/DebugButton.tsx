// oxlint-disable-next-line no-restricted-imports -- testers press again while an action runs
import { StyleSheet, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native';

import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';

import { DebugExplanation } from '../parts/DebugExplanation';

interface DebugButtonProps extends TouchableOpacityProps {
  title: string;
  description?: string;
}

export const DebugButton = ({ title, description, ...rest }: DebugButtonProps) => (
  <View style={styles.place}>
    <TouchableOpacity role="button" {...rest} style={styles.box}>
      <Caption uppercase>{title}</Caption>
    </TouchableOpacity>
    {description && <DebugExplanation title={description} />}
  </View>
);

const styles = StyleSheet.create({
  place: { marginBottom: SpacingScale.md },
  box: {
    minHeight: SpacingScale.xl,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SpacingScale.sm,
    borderRadius: 8,
    backgroundColor: blue._10,
  },
});
