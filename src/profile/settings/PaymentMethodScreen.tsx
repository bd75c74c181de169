import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import type { SettingsRoutes } from '@/core/navigation/routes';
import { useExemptionCard, type ExemptionCard } from '@/core/payments/exemptionCard';
import { usePatientFee } from '@/core/payments/patientFee';
import { useSavedCard } from '@/core/payments/queries';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { Card } from '@/design-system/layout/Card';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { CreditCardIcon } from '@/design-system/payments/CreditCardIcon';
import { blue, dark_blue, red, teal } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H3 } from '@/design-system/typography/H3';
import { Overline } from '@/design-system/typography/Overline';
import { Subtitle } from '@/design-system/typography/Subtitle';

/** What a consultation costs the patient, and the two cards that may pay for it. */
export function PaymentMethodScreen({ navigation }: NativeStackScreenProps<SettingsRoutes, 'PaymentMethod'>) {
  const exemption = useExemptionCard();
  const saved = useSavedCard();
  const { data: fee } = usePatientFee();

  const failed = [exemption, saved].filter(card => card.isLoadingError);
  if (failed.length > 0) return <LoadFailed onRetry={() => Promise.all(failed.map(card => card.refetch()))} />;
  if (exemption.isLoading || saved.isLoading) return <ActivityIndicator size="large" style={styles.waiting} />;

  const exemptionCard = exemption.data;
  const payment = saved.data?.card;
  const isExempt = Boolean(exemptionCard) && !exemptionCard?.expired;
  const patientFee = isExempt ? 0 : fee;

  return (
    <ScreenLayout testID="paymentDetailScreen" style={styles.page}>
      <View style={styles.cards}>
        <Card shouldHaveShadows={false} style={styles.card}>
          <H3 aria-level={2} translate="TRANSLATION.PROFILE.PATIENT_CLAIM.PAYMENT_DETAILS" />
          {typeof patientFee === 'number' && (
            <BodyBold translate="TRANSLATION.PROFILE.PATIENT_CLAIM.PAYMENT_AMOUNT_PER_VISIT" translateParams={{ patientFee }} />
          )}
          <Body translate="TRANSLATION.PROFILE.PATIENT_CLAIM.VALID_EXEMPTION_CARD_TEXT" />
        </Card>

        <Card shouldHaveShadows={false} style={styles.card}>
          <H3 aria-level={2} translate="TRANSLATION.PROFILE.EXEMPTION_CARD.TITLE" />
          {exemptionCard ? <Exemption card={exemptionCard} /> : <Body translate="TRANSLATION.PROFILE.EXEMPTION_CARD.NOT_ADDED" />}
          <StandardButton
            testID="exemptionCardScreenEditCta"
            translate={exemptionCard ? 'TRANSLATION.PROFILE.EXEMPTION_CARD.EDIT_CTA' : 'TRANSLATION.PROFILE.EXEMPTION_CARD.ADD_CARD'}
            onPress={() => navigation.navigate('ExemptionCard')}
          />
        </Card>

        <Card shouldHaveShadows={false} style={styles.card}>
          <H3 aria-level={2} translate="TRANSLATION.PROFILE.PATIENT_CLAIM.PAYMENT_TITILE" />
          {payment && isExempt && <Body translate="TRANSLATION.PROFILE.PAYMENT_DETAIL.EXEMPTION_AND_CC_CARD_ADDED" />}
          {!payment && isExempt && <Body translate="TRANSLATION.PROFILE.PAYMENT_DETAIL.EXEMPTED_BUT_NO_CARD_ADDED" />}
          {!payment && !isExempt && <Body translate="TRANSLATION.PROFILE.PAYMENT_DETAIL.NO_CARD_ADDED" />}
          {payment && (
            <View style={styles.payment}>
              <CreditCardIcon provider={payment.brand} />
              <Overline>{payment.brand}</Overline>
              <BodyBold>{`**** ${payment.last4}`}</BodyBold>
            </View>
          )}
          <StandardButton
            testID="creditCardEditCta"
            translate={payment ? 'TRANSLATION.PROFILE.EXEMPTION_CARD.EDIT_CTA' : 'TRANSLATION.PATIENT_CLAIM.ADD_CARD'}
            onPress={() => navigation.navigate('CardPaymentDetails')}
          />
        </Card>
      </View>
    </ScreenLayout>
  );
}

function Exemption({ card: { card_number, expiration_date, expired } }: { card: ExemptionCard }) {
  return (
    <>
      <Subtitle
        translate={expired ? 'TRANSLATION.PROFILE.EXEMPTION_CARD.EXPIRED' : 'TRANSLATION.PROFILE.EXEMPTION_CARD.ACTIVE'}
        color={dark_blue._90}
        style={[styles.badge, expired && styles.expired]}
      />
      {expired && <Body translate="TRANSLATION.PROFILE.EXEMPTION_CARD.EXPIRED_TEXT" />}
      <View>
        <Subtitle translate="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.NUMBER" />
        <Body>{card_number}</Body>
      </View>
      <View>
        <Subtitle translate="TRANSLATION.PATIENT_CLAIM.EXEMPTION_CARD.EXPIRY" />
        <Body>{expiration_date}</Body>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  page: { backgroundColor: blue._10 },
  cards: { gap: SpacingScale.md },
  card: { gap: SpacingScale.md, padding: SpacingScale.md },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: SpacingScale.xsm,
    paddingHorizontal: SpacingScale.sm2,
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 12,
    backgroundColor: teal._60,
  },
  expired: { backgroundColor: red._50 },
  payment: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    padding: SpacingScale.md,
    borderRadius: 8,
    backgroundColor: blue._10,
  },
});
