import { StyleSheet } from 'react-native';

import { useCompleteActivity } from '@/core/activities/useCompleteActivity';
import { useScrollTracker } from '@/core/device/useScrollTracker';
import { getErrorModalConfig } from '@/core/payments/cardErrors';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useApi } from '@/core/server/useApi';
import { isDateExpired } from '@/core/subscriptions/dates';
import { fetchCurrentSubscription } from '@/core/subscriptions/usPlan';
import { useSaveUsCard } from '@/core/subscriptions/useSaveUsCard';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { AddCardDetails } from '@/design-system/payments/AddCardDetails';
import { blue } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { CardScreen } from '@/platform/cards';

import { PaymentBreakdown } from './parts/PaymentBreakdown';
import { useUsPrice } from './useUsPrice';

/** Shows what the plan costs, and takes the card that pays it. `routeKey` is the key of the flow's own route. */
export function PaymentCheckoutScreen({ routeKey }: { routeKey: string }) {
  const { api } = useApi();
  const { id } = useUser();
  const price = useUsPrice();
  const saveCard = useSaveUsCard();
  const completeActivity = useCompleteActivity(routeKey);
  const { whileSending } = useStaysWhileSending();
  const { setScrollRef, scrollToEnd } = useScrollTracker();

  async function save() {
    await whileSending(async () => saveCard(await fetchCurrentSubscription(api, id)));
    if (price.data) {
      const { is_free_trial, expires_on } = price.data.subscription;
      const reason = is_free_trial && isDateExpired(expires_on, new Date()) ? 'expired' : 'active';
      analytics.track(AnalyticEvents.COVERAGE.COMPLETED, { label: 'PlanUpgraded', reason });
    }
    analytics.identify(String(id), { coverageType: 'PAID_SUBSCRIPTION' });
  }

  const confirm = () =>
    completeActivity({
      save,
      analyticsScreenName: AnalyticScreens.PAYMENT.COMPLETED,
      popup: { translateHeader: 'TRANSLATION.PAYMENT.PAYMENT_COMPLETED' },
      failure: getErrorModalConfig,
    });

  return (
    <CardScreen>
      <SafeAreaView edges={['bottom', 'left', 'right']} testID="paymentCheckoutScreen" style={styles.page}>
        <KeyboardAwareScrollView ref={setScrollRef} onKeyboardShown={scrollToEnd} contentContainerStyle={styles.content}>
          {price.isLoadingError && <LoadFailed onRetry={price.refetch} />}
          {price.data && <PaymentBreakdown totalPrice={price.data.cost} discountPrice={price.data.discount} />}
          <AddCardDetails onConfirmPress={confirm} />
        </KeyboardAwareScrollView>
      </SafeAreaView>
    </CardScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { ...readingColumn, gap: SpacingScale.lg, padding: DefaultScreenPadding },
});
