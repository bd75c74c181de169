import { StyleSheet } from 'react-native';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { Glyph } from '../icons/Glyph';
import { blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodySmallBold } from '../typography/BodySmallBold';

/** Leads from a call or visit that did not come about to the physiotherapist, for a new time. */
export const MessagesLink = ({ onPress }: { onPress: () => void }) => (
  <KeyboardDismissingPressable role="link" onPress={onPress} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
    <BodySmallBold translate="TRANSLATION.DROPIN.CARD.MESSAGES" color={blue._100} />
    <Glyph name="arrowRight" size={16} color={blue._100} />
  </KeyboardDismissingPressable>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, minHeight: 44 },
  pressed: { opacity: 0.6 },
});
