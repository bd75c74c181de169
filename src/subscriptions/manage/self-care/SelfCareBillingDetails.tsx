import { StyleSheet, View } from 'react-native';

import { getDiscountedPrice, inKronor } from '@/core/payments/money';
import { useAppConfig } from '@/core/root/contexts';
import { getCancelledSubscriptionText, getSubscriptionExpiryDateFromTimestamp } from '@/core/subscriptions/dates';
import { hasGuidedCare, type SelfCareSubscription } from '@/core/subscriptions/subscription';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/layout/Card';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H5 } from '@/design-system/typography/H5';

import { isNextSubscriptionPaymentDiscounted } from './discount';
import { DiscountInformation } from './DiscountInformation';
import { PaymentRow } from './PaymentRow';

interface SelfCareBillingDetailsProps {
  subscription: SelfCareSubscription;
  /** Absent when no other plan or period can be had. */
  onChangePress?: () => void;
  onCancelPress: () => void;
  onActivateSubscriptionPress: () => void;
}

/** What the plan costs and when it is paid next or, if it is cancelled, until when it can still be used. */
export function SelfCareBillingDetails({ onActivateSubscriptionPress, ...details }: SelfCareBillingDetailsProps) {
  const { market } = useAppConfig();
  const { subscription } = details;
  const expiryDate = getSubscriptionExpiryDateFromTimestamp(subscription.current_period_end, market);

  return (
    <Card shouldHaveShadows={false} style={styles.card}>
      <H5
        translate={
          hasGuidedCare(subscription) ? 'TRANSLATION.SUBSCRIPTION_DETAILS.GUIDED_CARE' : 'TRANSLATION.SUBSCRIPTION_DETAILS.PREMIUM'
        }
      />
      {subscription.cancel_at_period_end ? (
        <>
          <Body>{getCancelledSubscriptionText(false, expiryDate)}</Body>
          <TextButton
            testID="ActivateSubscriptionButton"
            translate="TRANSLATION.SUBSCRIPTION_DETAILS.ACTIVATE_SUBSCRIPTION"
            onPress={onActivateSubscriptionPress}
            style={styles.activate}
            textStyle={styles.right}
          />
        </>
      ) : (
        <SelfCareSubscriptionDetails {...details} expiryDate={expiryDate} />
      )}
    </Card>
  );
}

type SelfCareSubscriptionDetailsProps = Omit<SelfCareBillingDetailsProps, 'onActivateSubscriptionPress'> & { expiryDate: string };

function SelfCareSubscriptionDetails({ subscription, expiryDate, onChangePress, onCancelPress }: SelfCareSubscriptionDetailsProps) {
  const { discount, interval = '', price } = subscription;

  return (
    <>
      <PaymentRow
        label={<Body translate="TRANSLATION.SUBSCRIPTION_DETAILS.INTERVAL_PAYMENT" translateParams={{ interval }} />}
        amount={<Body translate="TRANSLATION.SUBSCRIPTION_DETAILS.AMOUNT" translateParams={{ price: inKronor(price) }} />}
      />
      {discount && isNextSubscriptionPaymentDiscounted(subscription) && (
        <>
          <DiscountInformation price={price} coupon={discount.coupon} />
          <PaymentRow
            label={<Body translate="TRANSLATION.SUBSCRIPTION_DETAILS.NEXT_PAYMENT" />}
            amount={
              <BodyBold
                translate="TRANSLATION.SUBSCRIPTION_DETAILS.AMOUNT"
                translateParams={{ price: inKronor(getDiscountedPrice(price, discount.coupon)) }}
              />
            }
          />
        </>
      )}
      <View style={styles.date}>
        <Body translate="TRANSLATION.SUBSCRIPTION_DETAILS.NEXT_PAYMENT_TEXT" />
        <BodyBold translate="TRANSLATION.SUBSCRIPTION_DETAILS.DATE" translateParams={{ date: expiryDate }} />
      </View>
      <View style={styles.buttons}>
        {onChangePress && (
          <TextButton
            testID="ChangeSubscriptionButton"
            translate="TRANSLATION.SUBSCRIPTION_DETAILS.CHANGE_SUBSCRIPTION"
            onPress={onChangePress}
            textStyle={styles.centred}
          />
        )}
        <TextButton
          dangerous
          testID="CancelSubscriptionButton"
          translate="TRANSLATION.CANCEL_SUBSCRIPTION"
          onPress={onCancelPress}
          textStyle={styles.centred}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingScale.sm2, padding: SpacingScale.md },
  activate: { alignSelf: 'flex-end', marginTop: SpacingScale.sm },
  right: { textAlign: 'right' },
  date: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SpacingScale.xsm },
  buttons: { alignItems: 'center', gap: SpacingScale.lg, marginTop: SpacingScale.sm2 },
  centred: { textAlign: 'center' },
});
