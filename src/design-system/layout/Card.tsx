import { StyleSheet, View, type ViewProps } from 'react-native';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { Colors } from '../tokens/colors';
import { Shadows } from '../tokens/shadows';
import { SpacingScale } from '../tokens/spacing';

interface CardProps extends ViewProps {
  onPress?: () => void;
  shouldHaveShadows?: boolean;
}

/** A white card; its shadow stands whatever style it is given. */
export function Card({ children, style, onPress, shouldHaveShadows = true, ...rest }: CardProps) {
  const card = (
    <View {...rest} style={[styles.card, style, shouldHaveShadows && Shadows.card]}>
      {children}
    </View>
  );
  return onPress ? <KeyboardDismissingPressable onPress={onPress}>{card}</KeyboardDismissingPressable> : card;
}

const styles = StyleSheet.create({ card: { backgroundColor: Colors.white, padding: SpacingScale.lg2, borderRadius: 12 } });
