import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { go } from '@/core/navigation/go';
import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Avatar } from '@/design-system/content/Avatar';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { BodySmall } from '@/design-system/typography/BodySmall';

/** Tells a patient that the physiotherapist is looking into which treatment suits them. */
export function WaitingForTreatmentHeader() {
  const { data: therapist } = useActiveTherapistQuery();
  const navigation = useNavigation();
  const name = therapist ? `${therapist.first_name} ${therapist.last_name}` : '';
  const explain = () => go(navigation, 'WaitingForTreatment', { physioName: therapist?.first_name ?? '' });

  return (
    <KeyboardDismissingPressable onPress={explain} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      <Avatar appearance="small" avatarUrl={therapist?.avatars?.small} fullName={name} />
      <View style={styles.words}>
        <BodyBold translate="TRANSLATION.WAITING_FOR_TREATMENT.TITLE" />
        <View style={styles.status}>
          <Glyph name="timer" size={16} color={blue._100} />
          <BodySmall translate="TRANSLATION.WAITING_FOR_TREATMENT.BODY" color={dark_blue._70} />
        </View>
      </View>
      <Glyph name="ellipsis" color={blue._100} />
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    padding: SpacingScale.md,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  pressed: { opacity: 0.6 },
  words: { flex: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.xsm },
});
