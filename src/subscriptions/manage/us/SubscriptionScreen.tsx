import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, type ReactElement } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { go, push } from '@/core/navigation/go';
import type { SettingsRoutes } from '@/core/navigation/routes';
import { useAppConfig } from '@/core/root/contexts';
import { getShortExpiryDate, getSubscriptionExpiryDate } from '@/core/subscriptions/dates';
import type { SubscriptionPlan } from '@/core/subscriptions/usPlan';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { LoadingView } from '@/design-system/content/LoadingView';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { ConfirmationDialog } from '@/design-system/guided/ConfirmationDialog';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { Card } from '@/design-system/layout/Card';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { CreditCardDetails } from '@/design-system/payments/CreditCardDetails';
import { GenericErrorBox } from '@/design-system/payments/GenericErrorBox';
import { animationDuration } from '@/design-system/payments/SuccessCreditCard';
import { blue, teal } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

import { ReactivateSubscriptionModal } from '../ReactivateSubscriptionModal';
import { BillingDetails } from './BillingDetails';
import { useUsPlan } from './useUsPlan';

/** What a US patient pays, with which card, until when the plan runs, and how to end it. */
export default function SubscriptionScreen({ navigation, route }: NativeStackScreenProps<SettingsRoutes, 'SubscriptionSettings'>) {
  const { market } = useAppConfig();
  const { plan, customer, isLoading, isError, cancelSubscription, reactivateSubscription } = useUsPlan();

  const isCardChanged = route.params?.showCreditCardChangeSuccess === true;
  useEffect(() => {
    if (!isCardChanged) return;
    const timer = setTimeout(() => navigation.setParams({ showCreditCardChangeSuccess: false }), animationDuration);
    return () => clearTimeout(timer);
  }, [isCardChanged, navigation]);

  const ask = (analyticsScreenName: string, dialog: ReactElement) =>
    push(navigation, 'GenericDialog', { analyticsScreenName, component: () => dialog });

  const askToCancel = ({ expires_on }: SubscriptionPlan) =>
    ask(
      AnalyticScreens.SUBSCRIPTION.CANCEL,
      <ConfirmationDialog
        shouldPopOnConfirm
        translateHeader="TRANSLATION.CANCEL_SUB.TITLE"
        translateMessage={expires_on ? 'TRANSLATION.CANCEL_SUB.BODY' : undefined}
        translateMessageParams={{ date: getSubscriptionExpiryDate(expires_on, market) }}
        onConfirm={cancelSubscription}
      />,
    );

  const askToReactivate = ({ expires_on }: SubscriptionPlan) =>
    ask(
      AnalyticScreens.SUBSCRIPTION.RE_ACTIVATION,
      <ReactivateSubscriptionModal subscriptionExpiryDate={expires_on} onPressYes={reactivateSubscription} />,
    );

  const askToReactivateTrial = ({ expires_on }: SubscriptionPlan) =>
    ask(
      AnalyticScreens.SUBSCRIPTION.RE_ACTIVATION,
      <GenericDialog
        headerColor={teal._10}
        iconCenter={<CheckmarkBadge />}
        translateHeader="TRANSLATION.REACTIVATE_SUB.REACTIVATE_TRIAL_TITLE"
        translateMessage="TRANSLATION.REACTIVATE_SUB.REACTIVATE_TRIAL_BODY"
        translateMessageParams={{ date: getShortExpiryDate(expires_on) }}
        buttons={[{ translateLabel: 'TRANSLATION.NO' }, { translateLabel: 'TRANSLATION.YES', onPress: () => reactivateSubscription() }]}
      />,
    );

  function changeCard() {
    analytics.track(AnalyticEvents.PAYMENT.CREDIT_CARD_DETAILS_CHANGE_INITIATED);
    push(navigation, 'ChangeCreditCardDetails');
  }

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
      <LoadingView loading={isLoading} message="TRANSLATION.LOADING.SHORTER_DELAY" testID="loadingView">
        <ScrollView contentContainerStyle={styles.content}>
          {plan && (
            <BillingDetails
              subscriptionPlan={plan}
              hasCard={customer?.has_card === true}
              onPaymentLinkPress={() => go(navigation, 'Payment')}
              onCancelPress={() => askToCancel(plan)}
              onActivateTrialPress={() => askToReactivateTrial(plan)}
              onActivateSubscriptionPress={() => askToReactivate(plan)}
            />
          )}
          {customer?.has_card && (
            <Card shouldHaveShadows={false} style={styles.card}>
              <CreditCardDetails customer={customer} showCreditCardChangeSuccess={isCardChanged} onChangeCreditCardPress={changeCard} />
            </Card>
          )}
          {isError && (
            <Card shouldHaveShadows={false} style={styles.card}>
              <GenericErrorBox translate="TRANSLATION.SUBSCRIPTION_DETAILS.ERROR" />
            </Card>
          )}
        </ScrollView>
      </LoadingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { ...readingColumn, gap: SpacingScale.md, padding: DefaultScreenPadding },
  card: { padding: SpacingScale.md },
});
