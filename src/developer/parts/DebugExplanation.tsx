import { StyleSheet } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';
import type { BaseTextProps } from '@/design-system/typography/BaseText';
import { Caption } from '@/design-system/typography/Caption';

/** Says what the control above it does. */
export const DebugExplanation = ({ title, style, ...rest }: { title: string } & Omit<BaseTextProps, 'translate' | 'translateParams'>) => (
  <Caption {...rest} style={[styles.note, style]}>{`*${title}`}</Caption>
);

const styles = StyleSheet.create({ note: { marginTop: SpacingScale.sm } });
