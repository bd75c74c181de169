import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { go, push } from '@/core/navigation/go';
import type { SettingsRoutes } from '@/core/navigation/routes';
import { useGetGuidedCarePricesQuery, useSavedCard } from '@/core/payments/queries';
import { useApi } from '@/core/server/useApi';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { hasGuidedCare } from '@/core/subscriptions/subscription';
import { useFailedPayment } from '@/core/subscriptions/useFailedPayment';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LoadingView } from '@/design-system/content/LoadingView';
import { Card } from '@/design-system/layout/Card';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { CreditCardDetails } from '@/design-system/payments/CreditCardDetails';
import { GenericErrorBox } from '@/design-system/payments/GenericErrorBox';
import { useCardChangeBanner } from '@/design-system/payments/useCardChangeBanner';
import { blue } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

import { canChangeInterval } from '../../premium/canChangeInterval';
import { ReactivateSubscriptionModal } from '../ReactivateSubscriptionModal';
import { GuidedCareUpgradeCard } from './GuidedCareUpgradeCard';
import { SelfCareBillingDetails } from './SelfCareBillingDetails';
import { UnpaidInvoice } from './UnpaidInvoice';

const { PAYMENT } = AnalyticEvents;

/** What patients pay for a plan of their own, with which card, until when it runs, and the ways to change or end it. */
export default function KvPremiumSubscriptionScreen({
  navigation,
}: NativeStackScreenProps<SettingsRoutes, 'KvPremiumSubscriptionSettings'>) {
  const { escalateError } = useApi();
  const {
    selfCareSubscription: subscription,
    subscriptionsStatus,
    isActiveSelfcare,
    planState,
    refreshSubscriptions,
    reactivateSelfCareSubscription,
  } = useSelfCareContext();
  const isInGuidedCare = hasGuidedCare(subscription);
  const mayPayByYear = canChangeInterval(subscription);
  const mayUpgrade = subscription !== null && !isInGuidedCare && !subscription.discount;
  const guidedCarePrices = useGetGuidedCarePricesQuery({ enabled: isInGuidedCare && mayPayByYear });
  const failedPayment = useFailedPayment();
  const savedCard = useSavedCard();
  const [isBusy, setBusy] = useState(false);
  const [isCardChanged, showCardChanged] = useCardChangeBanner();

  if (!subscription && subscriptionsStatus === 'error') return <LoadFailed onRetry={refreshSubscriptions} />;

  const isLoading = subscriptionsStatus === 'pending' || failedPayment.isLoading || guidedCarePrices.isLoading;

  async function whileBusy(work: () => Promise<unknown>) {
    setBusy(true);
    await work();
    setBusy(false);
  }

  const reactivate = (subscriptionId: string) =>
    whileBusy(async () => {
      try {
        await reactivateSelfCareSubscription(subscriptionId);
        analytics.track(PAYMENT.SUBSCRIPTION_RE_ACTIVATED);
      } catch (error) {
        escalateError(error);
      }
    });

  const showNewCard = () =>
    whileBusy(async () => {
      const { isSuccess } = await savedCard.refetch();
      if (isSuccess) showCardChanged();
    });

  function askToReactivate() {
    if (!subscription) return;
    const { id, current_period_end: end } = subscription;
    push(navigation, 'GenericDialog', {
      analyticsScreenName: AnalyticScreens.SUBSCRIPTION.RE_ACTIVATION,
      component: () => (
        <ReactivateSubscriptionModal subscriptionExpiryDate={new Date(end * 1000).toISOString()} onPressYes={() => void reactivate(id)} />
      ),
    });
  }

  const choosePlan = () => go(navigation, 'KvPremium', { screen: 'KvPremiumChoosePremiumType' });

  function changePlan() {
    const selectedPricePackage = isInGuidedCare && guidedCarePrices.data?.year;
    if (!selectedPricePackage) return choosePlan();
    go(navigation, 'KvPremium', { screen: 'PremiumCheckout', params: { selectedPricePackage, premiumType: 'guidedCare' } });
  }

  function changeCard() {
    analytics.track(PAYMENT.CREDIT_CARD_DETAILS_CHANGE_INITIATED);
    push(navigation, 'SelfcareChangeCreditCardDetails', { onCreditCardChangeSuccess: () => void showNewCard() });
  }

  const card = savedCard.data?.card;
  const hasEnded = !subscription || subscription.status === 'canceled' || subscription.status === 'incomplete_expired';
  /** Whether the plan renews, and can be cancelled. Before its first payment there is nothing to cancel. */
  const goesOn = !hasEnded && !subscription.cancel_at_period_end && subscription.status !== 'incomplete';
  /** Whether an invoice is unpaid. Below it, the page shows only the way to cancel, or when a cancelled plan ends. */
  const isOwed = failedPayment.hasInvoice || planState === 'failed';
  const cancel = () => navigation.navigate('SelfcareCancelSurvey');
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
      <LoadingView
        loading={isBusy || isLoading || failedPayment.isRepairing}
        message="TRANSLATION.LOADING.SHORTER_DELAY"
        testID="loadingView"
      >
        <ScrollView contentContainerStyle={styles.content}>
          {isOwed && <UnpaidInvoice {...failedPayment} />}
          {hasEnded ? (
            <Card shouldHaveShadows={false} style={styles.card}>
              <Body translate="TRANSLATION.SUBSCRIPTION_DETAILS.CANCELLED_BODY_VALIDITY_EXPIRED" />
              <TextButton translate="TRANSLATION.SUBSCRIPTION_DETAILS.ACTIVATE_SUBSCRIPTION" onPress={choosePlan} style={styles.choose} />
            </Card>
          ) : isOwed && !subscription.cancel_at_period_end ? (
            goesOn && <TextButton dangerous translate="TRANSLATION.CANCEL_SUBSCRIPTION" onPress={cancel} style={styles.cancel} />
          ) : (
            <SelfCareBillingDetails
              subscription={subscription}
              onChangePress={mayPayByYear || mayUpgrade ? changePlan : undefined}
              onCancelPress={cancel}
              onActivateSubscriptionPress={askToReactivate}
            />
          )}
          {card && (
            <Card shouldHaveShadows={false} style={styles.card}>
              <CreditCardDetails
                customer={{ provider: card.brand, last_four: card.last4 }}
                showCreditCardChangeSuccess={isCardChanged}
                onChangeCreditCardPress={changeCard}
              />
            </Card>
          )}
          {savedCard.data === null && goesOn && (
            <Card shouldHaveShadows={false} style={styles.card}>
              <H5 translate="TRANSLATION.SUBSCRIPTION_DETAILS.CREDIT_CARD" />
              <CTAButton translationKey="TRANSLATION.PATIENT_CLAIM.ADD_CARD" onPress={changeCard} style={styles.addCard} />
            </Card>
          )}
          {isActiveSelfcare && mayUpgrade && (
            <GuidedCareUpgradeCard
              onPress={() => {
                const location = 'Settings';
                go(navigation, 'KvPremium', { screen: 'GuidedCareAbout', params: { location, analyticsParams: { location } } });
              }}
            />
          )}
          {savedCard.isError && (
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
  cancel: { alignSelf: 'center' },
  addCard: { alignSelf: 'center', marginTop: SpacingScale.md },
  choose: { alignSelf: 'flex-end', marginTop: SpacingScale.sm },
});
