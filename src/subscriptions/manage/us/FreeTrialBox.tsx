import { StyleSheet, View } from 'react-native';

import { useNow } from '@/core/device/useNow';
import { getShortExpiryDate, getTrialDetails } from '@/core/subscriptions/dates';
import { getSubscriptionDiscountDecimal, getSubscriptionUpcomingCostDecimal } from '@/core/subscriptions/usPayment';
import type { SubscriptionPlan } from '@/core/subscriptions/usPlan';
import { TextButton } from '@/design-system/buttons/TextButton';
import { HTML } from '@/design-system/content/HTML';
import { TextPresets } from '@/design-system/content/TextPresets';
import { Glyph } from '@/design-system/icons/Glyph';
import { WarningIcon } from '@/design-system/icons/WarningIcon';
import { dark_blue, orange, yellow } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { formatDollars } from '@/localisation/formatPrice';

interface FreeTrialBoxProps {
  subscriptionPlan: SubscriptionPlan;
  onPaymentLinkPress: () => void;
  onCancelPress: () => void;
  onActivateTrialPress: () => void;
}

/** How long the free trial lasts, and what follows it. */
export function FreeTrialBox({ subscriptionPlan, onPaymentLinkPress, onCancelPress, onActivateTrialPress }: FreeTrialBoxProps) {
  const { trialExpired, trialText } = getTrialDetails(subscriptionPlan, useNow());

  return (
    <>
      <View testID="freeTrialBox" style={[styles.box, trialExpired && styles.expired]}>
        {trialExpired ? <WarningIcon /> : <Glyph name="timer" color={dark_blue._80} />}
        <View style={styles.text}>
          {trialExpired ? (
            <HTML
              source={{ html: trialText }}
              baseStyle={TextPresets.B2}
              onLinkPress={href => href === 'UPGRADE_PLAN' && onPaymentLinkPress()}
            />
          ) : (
            <Body>{trialText}</Body>
          )}
        </View>
      </View>
      {!trialExpired &&
        (subscriptionPlan.status === 'active' ? (
          <CancelTrialBox subscriptionPlan={subscriptionPlan} onCancelPress={onCancelPress} />
        ) : (
          <>
            <Body translate="TRANSLATION.SUBSCRIPTION_DETAILS.CANCELLED_TRIAL_BODY" color={dark_blue._70} />
            <TextButton
              translate="TRANSLATION.SUBSCRIPTION_DETAILS.ACTIVATE_SUBSCRIPTION"
              onPress={onActivateTrialPress}
              style={styles.link}
            />
          </>
        ))}
    </>
  );
}

type CancelTrialBoxProps = Pick<FreeTrialBoxProps, 'subscriptionPlan' | 'onCancelPress'>;

/** What the plan costs after the trial, for those who have a discount on its first month. */
function CancelTrialBox({ subscriptionPlan, onCancelPress }: CancelTrialBoxProps) {
  const month = getSubscriptionUpcomingCostDecimal(subscriptionPlan);
  const discount = getSubscriptionDiscountDecimal(subscriptionPlan);
  if (discount === 0 || month <= discount) return null;

  return (
    <>
      <Body
        translate="TRANSLATION.SUBSCRIPTION_DETAILS.FIRST_BILLING"
        translateParams={{ date: getShortExpiryDate(subscriptionPlan.expires_on) }}
      />
      <View style={styles.row}>
        <BodyBold translate="TRANSLATION.PAYMENT.TRIAL_PAYMENT.OFF_ON_FIRST_MONTH" style={styles.label} />
        <BodyBold style={styles.price}>{formatDollars(month - discount)}</BodyBold>
      </View>
      <Body translate="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.SUBSEQUENT_PAYMENTS" translateParams={{ amount: formatDollars(month) }} />
      <TextButton translate="TRANSLATION.CANCEL_SUBSCRIPTION" onPress={onCancelPress} style={styles.link} />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    padding: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: yellow._20,
  },
  expired: { backgroundColor: orange._20 },
  text: { flex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SpacingScale.md },
  price: { marginLeft: 'auto' },
  label: { flexShrink: 1 },
  link: { alignSelf: 'flex-end', marginTop: SpacingScale.sm },
});
