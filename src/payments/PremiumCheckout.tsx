import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { useScrollTracker } from '@/core/device/useScrollTracker';
import { getErrorModalConfig } from '@/core/payments/cardErrors';
import type { PricePackage } from '@/core/payments/prices';
import { UnknownPromotionCode } from '@/core/payments/promotionCode';
import { OpenInvoiceQueryKey, useSavedCard } from '@/core/payments/queries';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useKvPremiumContext } from '@/core/subscriptions/kvPremiumContext';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
import { hasGuidedCare, isOwing, type PremiumType, type SelfCareSubscription } from '@/core/subscriptions/subscription';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError, trace } from '@/core/telemetry/trace';
import { timeout } from '@/core/timeout';
import { useCurrentProtocolWeek } from '@/core/treatment/protocolWeek';
import { useUser } from '@/core/user/useUser';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { Locked } from '@/design-system/forms/Locked';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { CreditCardDetails } from '@/design-system/payments/CreditCardDetails';
import { StripeCreditCardField, type CardDetails } from '@/design-system/payments/StripeCreditCardField';
import { useCardChangeBanner } from '@/design-system/payments/useCardChangeBanner';
import { Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { CardScreen } from '@/platform/cards';
import { takeFocus } from '@/platform/focus';

import { KvPremiumPaymentSummary } from './parts/KvPremiumPaymentSummary';
import { upgradeSubscription } from './upgradeSubscription';
import { GetStripeInvoiceQueryKey, useGetUpcomingStripeInvoice } from './useGetUpcomingStripeInvoice';
import { useSelfCarePayment } from './useSelfCarePayment';

/** In milliseconds. The patient goes on after that, and what is still missing follows by itself. */
const longestRefresh = 8_000;

const { KV_PREMIUM, SELFCARE_ACTIVATION, ACTIVITY } = AnalyticEvents;

export interface PremiumCheckoutProps {
  selectedPricePackage: PricePackage;
  premiumType: PremiumType;
  /** A first subscription runs and is paid. The screen can be left then. */
  onSubscriptionCreated(premiumType: PremiumType): void;
  /** The running subscription has the new price. */
  onSubscriptionUpgraded(premiumType: PremiumType): void;
  /** Opens the card form, which must call the given function once a new card is saved. */
  onChangeCreditCardPressed(onCreditCardChangeSuccess: () => void): void;
  /** Where the purchase began, for the analytics. */
  location?: string;
}

/**
 * The plan for which the patient owes money. The page then asks for that money, whatever plan was chosen, and stays so once it is paid: it
 * must not sell another plan by surprise. Nothing changes during a payment, since a change of plan is owed, too, until it is paid.
 */
function useOwedPlan({ isPaying }: { isPaying: boolean }) {
  const { selfCareSubscription: plan } = useSelfCareContext();
  const [owed, setOwed] = useState<SelfCareSubscription>();
  if (!isPaying && plan && isOwing(plan) && plan !== owed) setOwed(plan);
  if (!owed) return undefined;
  const { priceId: id, price, monthPrice, interval = 'month' } = owed;
  const selectedPricePackage = { id, price, monthPrice, interval, intervalCount: interval === 'year' ? 12 : 1 };
  return { selectedPricePackage, premiumType: hasGuidedCare(owed) ? 'guidedCare' : 'selfCare' } as const;
}

/** Shows what is to be paid now, and pays it. Fills a screen below its header. */
export default function PremiumCheckout({
  onSubscriptionCreated,
  onSubscriptionUpgraded,
  onChangeCreditCardPressed,
  location,
  ...chosen
}: PremiumCheckoutProps) {
  const [isPaying, setPaying] = useState(false);
  const owed = useOwedPlan({ isPaying });
  const { selectedPricePackage, premiumType } = owed ?? chosen;
  const { id: priceId, interval, price, monthPrice } = selectedPricePackage;
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const user = useUser();
  const { promo: code, setPromo, isCheckingPromo } = useKvPremiumContext();
  const { isActiveSelfcare, selfCareSubscription, refreshSubscriptions, onPlanPaid } = useSelfCareContext();
  const protocolWeek = useCurrentProtocolWeek();
  const { saveCreditCardInfoAndCreateSubscription } = useSelfCarePayment();
  const { whileSending, isSending } = useStaysWhileSending();
  const queryClient = useQueryClient();
  // A first purchase stays one, even if the service hears of the payment before it is finished. But if the plan that was to be changed has
  // ended, the patient buys a new one.
  const [wasSubscriber] = useState(isActiveSelfcare);
  const isUpgrade = wasSubscriber && isActiveSelfcare;
  // Codes do not count for an invoice that exists already, nor for a first plan that is paid by the year.
  const promo = owed || (interval === 'year' && !wasSubscriber) ? undefined : code;
  const { setScrollRef, scrollToEnd } = useScrollTracker();
  const [typedCard, setTypedCard] = useState<CardDetails>();
  const [isRefreshingCard, setRefreshingCard] = useState(false);
  const [isCardChanged, showCardChanged] = useCardChangeBanner();

  const savedCard = useSavedCard();
  const hasCard = Boolean(savedCard.data ?? typedCard?.complete);
  const introduction = savedCard.data || savedCard.isLoading ? 'BODY_VERIFY' : 'BODY';
  const invoice = useGetUpcomingStripeInvoice({ priceId, promo, isPaying });
  const isPriceKnown = !invoice || (invoice.isSuccess && invoice.data !== null);

  useEffect(() => {
    analytics.track(KV_PREMIUM.CHECKOUT_VIEWED, { premiumType, billing_period: interval, location });
  }, [premiumType, interval, location]);

  /** Unless the keyboard has opened for a promotion code. The card's field counts as focused, too, but lacks what a `TextInput` has. */
  function showCard() {
    const field: object | null = TextInput.State.currentlyFocusedInput();
    if (!field || !('isFocused' in field)) scrollToEnd();
  }

  /** An expired code would block every purchase. The patient sees the price without it, and has to press "Pay" again. */
  const dropCode = useCallback(
    (error: UnknownPromotionCode) => {
      setPromo(undefined);
      escalateError(error, { translateMessage: 'TRANSLATION.SELFCARE.PROMO.NOT_FOUND' });
    },
    [setPromo, escalateError],
  );
  const isCodeRefused = invoice?.data === null && !invoice.isFetching;
  useEffect(() => {
    if (isCodeRefused) dropCode(new UnknownPromotionCode());
  }, [isCodeRefused, dropCode]);

  const leaveTrace = (message: string) => trace('payment', message, 'info', { ...typedCard });
  const purchase = { api, user, priceId, promo, currentPaymentMethodId: savedCard.data?.id };

  async function create() {
    leaveTrace('create subscription');
    const plan = await saveCreditCardInfoAndCreateSubscription(purchase);
    analytics.track(ACTIVITY.COMPLETED, {
      activity_type: SELFCARE_ACTIVATION.START,
      billing_period: interval,
      week_number: protocolWeek.data?.week_number,
      price,
      month_price: monthPrice,
      promo_discount: promo?.coupon.amount_off || null,
      promo_percentage_off: promo?.coupon.percent_off || null,
      premiumType,
    });
    return plan;
  }

  async function upgrade() {
    leaveTrace('change subscription');
    const properties = { billing_period: interval, price, month_price: monthPrice, premiumType };
    return upgradeSubscription(purchase, () => {
      if (selfCareSubscription?.interval !== interval) analytics.track(KV_PREMIUM.UPDATE_BILLING_CYCLE, properties);
      if (premiumType === 'guidedCare' && !hasGuidedCare(selfCareSubscription))
        analytics.track(KV_PREMIUM.CHANGE_SUBSCRIPTION_TYPE, properties);
    });
  }

  /** For after a payment, also one that failed. Never rejects. */
  const refresh = async () => {
    const record = refreshUser(api).catch((error: unknown) => reportError(error, 'warn'));
    const invoices = [OpenInvoiceQueryKey, GetStripeInvoiceQueryKey].map(key => queryClient.invalidateQueries({ queryKey: [key] }));
    await Promise.race([Promise.all([record, refreshSubscriptions(), savedCard.refetch(), ...invoices]), timeout(longestRefresh)]);
  };

  async function pay() {
    leaveTrace('kv premium on press pay');
    setPaying(true);
    try {
      onPlanPaid(await whileSending(() => (isUpgrade ? upgrade() : create()).finally(refresh)));
    } catch (error) {
      setPaying(false);
      if (error instanceof UnknownPromotionCode) dropCode(error);
      else escalateError(error, getErrorModalConfig(error));
      return;
    }
    (isUpgrade ? onSubscriptionUpgraded : onSubscriptionCreated)(premiumType);
  }

  async function showChangedCard() {
    leaveTrace('premium checkout credit card changed');
    setRefreshingCard(true);
    await savedCard.refetch();
    setRefreshingCard(false);
    showCardChanged();
  }

  function card() {
    if (savedCard.data) {
      const { brand, last4 } = savedCard.data.card;
      return (
        <CreditCardDetails
          inLineChangeButton
          customer={{ provider: brand, last_four: last4 }}
          translateButton="TRANSLATION.GUIDED_CARE.PAYMENT.CREDIT_CARD.CHANGE"
          showCreditCardChangeSuccess={isCardChanged}
          onChangeCreditCardPress={() => onChangeCreditCardPressed(() => void showChangedCard())}
        />
      );
    }
    // Once something was typed, the field stays, even if the saved card is fetched again: nobody should have to type a card twice.
    if (!typedCard && savedCard.isLoading) return <ActivityIndicator />;
    if (!typedCard && savedCard.isError) return <LoadFailed onRetry={savedCard.refetch} />;
    return <StripeCreditCardField headerTitle="TRANSLATION.SUBSCRIPTION_DETAILS.CREDIT_CARD" setCreditCardDetails={setTypedCard} />;
  }

  return (
    <CardScreen>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
        <KeyboardAwareScrollView ref={setScrollRef} onKeyboardShown={showCard} contentContainerStyle={styles.content}>
          <H3
            aria-level={1}
            ref={takeFocus}
            translate={owed ? 'TRANSLATION.PROFILE.SELFCARE.UNPAID_INVOICE.TITLE' : 'TRANSLATION.GUIDED_CARE.PAYMENT.HEADER'}
          />
          <Body translate={`TRANSLATION.GUIDED_CARE.PAYMENT.${introduction}`} />
          <Locked when={isSending} style={styles.entries}>
            <KvPremiumPaymentSummary
              pricePackage={selectedPricePackage}
              takesCode={!owed && interval !== 'year'}
              promo={promo}
              invoice={invoice}
            />
            {card()}
          </Locked>
          <CTAButton
            translationKey="TRANSLATION.GUIDED_CARE.PAYMENT.PAY"
            loading={isRefreshingCard || isCheckingPromo || invoice?.isFetching || undefined}
            disabled={!hasCard || !isPriceKnown}
            onPress={pay}
            style={styles.button}
          />
        </KeyboardAwareScrollView>
      </SafeAreaView>
    </CardScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.md, padding: DefaultScreenPadding },
  entries: { gap: SpacingScale.md },
  button: { alignSelf: 'center', marginTop: SpacingScale.md },
});
