import { StyleSheet } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmallBold } from '@/design-system/typography/BodySmallBold';

import { CallPicture } from './CallPicture';

/** Leads back to the call that goes on while the patient uses the app. */
export const ActiveCall = ({ onPress }: { onPress: () => void }) => (
  <KeyboardDismissingPressable testID="activeCall" onPress={onPress} style={styles.pill}>
    <CallPicture name="answer" size={16} ground="transparent" />
    <BodySmallBold translate="TRANSLATION.VOICE_CALL.BACK_TO_CALL" color={Colors.white} />
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: 90,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm,
    minHeight: 42,
    paddingLeft: SpacingScale.xsm,
    paddingRight: SpacingScale.md,
    borderTopLeftRadius: 21,
    borderBottomLeftRadius: 21,
    backgroundColor: Colors.strongGreen,
    ...Shadows.card,
  },
});
