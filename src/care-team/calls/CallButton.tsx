import { StyleSheet } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import type { TranslationKey } from '@/localisation/textKeys';

import { CallPicture, type CallPictureName } from './CallPicture';

interface CallButtonProps {
  translate: TranslationKey;
  picture: CallPictureName;
  ground?: string;
  color?: string;
  testID: string;
  onPress: () => void;
}

/** A large picture over its label. */
export const CallButton = ({ translate, picture, ground, color, testID, onPress }: CallButtonProps) => (
  <KeyboardDismissingPressable testID={testID} onPress={onPress} style={styles.button}>
    <CallPicture name={picture} ground={ground} size={30} />
    <BodyBold translate={translate} color={color} style={styles.label} />
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: SpacingScale.sm, flexGrow: 1, flexBasis: 0 },
  label: { textAlign: 'center' },
});
