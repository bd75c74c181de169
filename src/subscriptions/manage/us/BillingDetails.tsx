import { StyleSheet } from 'react-native';

import { useNow } from '@/core/device/useNow';
import { useAppConfig } from '@/core/root/contexts';
import { getCancelledSubscriptionText, getSubscriptionExpiryDate, isDateExpired } from '@/core/subscriptions/dates';
import { getSubscriptionUpcomingCostDecimal } from '@/core/subscriptions/usPayment';
import type { SubscriptionPlan } from '@/core/subscriptions/usPlan';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/layout/Card';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';
import { formatDollars } from '@/localisation/formatPrice';

import { FreeTrialBox } from './FreeTrialBox';

interface BillingDetailsProps {
  subscriptionPlan: SubscriptionPlan;
  hasCard: boolean;
  onPaymentLinkPress: () => void;
  onCancelPress: () => void;
  onActivateSubscriptionPress: () => void;
  onActivateTrialPress: () => void;
}

/** Where the plan stands, and what can be done about it. */
export function BillingDetails({
  subscriptionPlan,
  hasCard,
  onPaymentLinkPress,
  onCancelPress,
  onActivateSubscriptionPress,
  onActivateTrialPress,
}: BillingDetailsProps) {
  const { market } = useAppConfig();
  const now = useNow();
  const { is_free_trial, status, expires_on, upcoming_subscription_plan } = subscriptionPlan;
  const date = getSubscriptionExpiryDate(expires_on, market);
  /** The trial is over, and the service is about to make it a paid plan: nothing is left to pay for. */
  const isPaidFor = is_free_trial && status === 'active' && hasCard && isDateExpired(expires_on, now);
  const monthlyCost = typeof upcoming_subscription_plan?.cost_cents === 'number' && (
    <Body
      translate="TRANSLATION.SUBSCRIPTION_DETAILS.MONTHLY_COST"
      translateParams={{ cost: formatDollars(getSubscriptionUpcomingCostDecimal(subscriptionPlan)) }}
    />
  );

  return (
    <Card shouldHaveShadows={false} style={styles.card}>
      <H5 translate="TRANSLATION.SUBSCRIPTION_DETAILS.BILLING_DETAILS" />
      {isPaidFor && monthlyCost}
      {is_free_trial && !isPaidFor && <FreeTrialBox {...{ subscriptionPlan, onPaymentLinkPress, onCancelPress, onActivateTrialPress }} />}
      {!is_free_trial && status === 'active' && (
        <>
          {date !== '' && <Body translate="TRANSLATION.SUBSCRIPTION_DETAILS.NEXT_BILLING" translateParams={{ date }} />}
          {monthlyCost}
          <TextButton
            testID="CancelSubscriptionButton"
            translate="TRANSLATION.CANCEL_SUBSCRIPTION"
            onPress={onCancelPress}
            style={styles.link}
          />
        </>
      )}
      {!is_free_trial && status === 'inactive' && (
        <>
          <Body>{getCancelledSubscriptionText(isDateExpired(expires_on, now), date)}</Body>
          <TextButton
            testID="ActivateSubscriptionButton"
            translate="TRANSLATION.SUBSCRIPTION_DETAILS.ACTIVATE_SUBSCRIPTION"
            onPress={onActivateSubscriptionPress}
            style={styles.link}
          />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingScale.sm2, padding: SpacingScale.md },
  link: { alignSelf: 'flex-end', marginTop: SpacingScale.sm },
});
