import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { push } from '@/core/navigation/go';
import { TextButton } from '@/design-system/buttons/TextButton';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { PrefilledCreditCard, type PrefilledCreditCardProps } from '@/design-system/payments/PrefilledCreditCard';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmallBold } from '@/design-system/typography/BodySmallBold';
import { H5 } from '@/design-system/typography/H5';
import { Overline } from '@/design-system/typography/Overline';

import type { PaymentDetails } from './usePaymentDetails';

interface PaymentSectionProps extends Omit<PrefilledCreditCardProps, 'customer'> {
  details: PaymentDetails;
}

/** How the patient will pay the fee, and the way to change it. */
export function PaymentSection({ details, ...cardChoice }: PaymentSectionProps) {
  const navigation = useNavigation();
  const { needsDetails, hasFailed, retry, exemptionCard, savedCard } = details;

  return (
    <View style={styles.section}>
      <H5 role="heading" aria-level={2} translate="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.PAYMENT_DETAILS_TITLE" />
      {hasFailed && <LoadFailed onRetry={retry} />}
      {needsDetails && (
        <SelectButton
          multiline
          translate="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.ADD_PAYMENT_DETAILS"
          rightIcon={<Glyph name="arrowRight" size={16} color={blue._100} />}
          onPress={() => push(navigation, 'PaymentDetails', { onCloseRoute: 'AppointmentDetails' })}
          style={styles.wide}
        />
      )}
      {exemptionCard && (
        <View style={styles.card}>
          <View style={styles.facts}>
            <View style={styles.title}>
              <Glyph name="userFile" size={20} color={blue._100} />
              <Overline translate="TRANSLATION.PROFILE.EXEMPTION_CARD.TITLE" />
            </View>
            <View>
              <Overline translate="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.NUMBER" />
              <BodySmallBold>{exemptionCard.card_number}</BodySmallBold>
            </View>
            <View>
              <Overline translate="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.EXPIRY" />
              <BodySmallBold>{exemptionCard.expiration_date}</BodySmallBold>
            </View>
          </View>
          <TextButton
            translate="TRANSLATION.PAYMENT.EDIT"
            onPress={() => push(navigation, 'PaymentDetails', { initialRouteName: 'ExemptionCard' })}
          />
        </View>
      )}
      {savedCard && <PrefilledCreditCard {...cardChoice} customer={{ provider: savedCard.card.brand, last_four: savedCard.card.last4 }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SpacingScale.sm2 },
  wide: { flex: 1 },
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: SpacingScale.md,
    padding: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: blue._10,
  },
  facts: { flexShrink: 1, gap: SpacingScale.sm2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
});
