import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import type { Action } from '@/design-system/buttons/usePressGuard';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import type { TranslationKey } from '@/localisation/textKeys';

interface EditorButtonProps {
  translate: TranslationKey;
  icon: ReactNode;
  disabled: boolean;
  onPress: Action;
}

/** Adds something to the post that is being written. */
export const EditorButton = ({ translate, icon, disabled, onPress }: EditorButtonProps) => (
  <KeyboardDismissingPressable disabled={disabled} onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
    {icon}
    <BodyBold translate={translate} color={blue._100} style={styles.label} />
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SpacingScale.sm, minHeight: 44 },
  pressed: { opacity: 0.3 },
  label: { flexShrink: 1 },
});
