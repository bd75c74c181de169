import { Pressable, StyleSheet, View } from 'react-native';

import { Glyph } from '../icons/Glyph';
import { Divider } from '../layout/Divider';
import { blue, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodyBold } from '../typography/BodyBold';
import { BodySmall } from '../typography/BodySmall';
import { BodySmallBold } from '../typography/BodySmallBold';

/** Confirms that an appointment is cancelled, and leads to the physiotherapist for a new one. */
export const AppointmentCardCancelled = ({ onGoToMessages }: { onGoToMessages: () => void }) => (
  <View style={styles.card}>
    <BodyBold translate="TRANSLATION.UPCOMING_APPOINTMENT.CANCELLED_APPOINTMENT.TITLE" />
    <Divider style={styles.divider} />
    <BodySmall translate="TRANSLATION.UPCOMING_APPOINTMENT.CANCELLED_APPOINTMENT.BODY" color={dark_blue._70} />
    <Pressable role="link" onPress={onGoToMessages} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
      <BodySmallBold translate="TRANSLATION.DROPIN.CARD.MESSAGES" color={blue._100} />
      <Glyph name="arrowRight" size={16} color={blue._100} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: SpacingScale.sm,
    marginBottom: SpacingScale.md,
    padding: SpacingScale.md,
    paddingBottom: SpacingScale.xsm,
    borderRadius: 16,
    backgroundColor: blue._15,
  },
  divider: { marginVertical: SpacingScale.xsm, marginHorizontal: 0, backgroundColor: blue._30 },
  link: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm, minHeight: 44 },
  pressed: { opacity: 0.6 },
});
