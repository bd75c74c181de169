import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCompleteActivity } from '@/core/activities/useCompleteActivity';
import { useScrollTracker } from '@/core/device/useScrollTracker';
import { getErrorModalConfig } from '@/core/payments/cardErrors';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useApi } from '@/core/server/useApi';
import { useSaveUsCard } from '@/core/subscriptions/useSaveUsCard';
import { fetchCurrentSubscription } from '@/core/subscriptions/usPlan';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Locked } from '@/design-system/forms/Locked';
import { Glyph } from '@/design-system/icons/Glyph';
import { Card } from '@/design-system/layout/Card';
import { Divider } from '@/design-system/layout/Divider';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { AcceptedCards } from '@/design-system/payments/AcceptedCards';
import { StripeCreditCardField } from '@/design-system/payments/StripeCreditCardField';
import { blue, Colors } from '@/design-system/tokens/colors';
import { DefaultScreenPadding, SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { Caption } from '@/design-system/typography/Caption';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';
import { CardScreen } from '@/platform/cards';

import { selectRecommendedPlan } from '../parts/selectRecommendedPlan';
import type { CoverageStack } from './coverageStack';
import { MonthlyPrice, TrialPrice } from './planPrices';

const firstChargeAfter = 7 * 24 * 60 * 60 * 1000;

type TrialAddCardScreenProps = NativeStackScreenProps<CoverageStack, 'TrialAddCard'> & {
  /** Of the flow's own route on the top stack. */
  flowKey: string;
};

/** Takes the card of a patient who pays the plan, and says before what it will cost. */
export function TrialAddCardScreen({ route, flowKey }: TrialAddCardScreenProps) {
  const { activity, hideOffer = false } = route.params;
  const { api } = useApi();
  const { id } = useUser();
  const translate = useTranslate();
  const saveCard = useSaveUsCard();
  const completeActivity = useCompleteActivity(flowKey);
  const { whileSending, isSending } = useStaysWhileSending();
  const { setScrollRef, scrollToEnd } = useScrollTracker();
  const [isComplete, setComplete] = useState(false);
  const [firstCharge] = useState(() => new Date(Date.now() + firstChargeAfter).toLocaleDateString());

  async function save() {
    const plan = await fetchCurrentSubscription(api, id);
    if (!plan) await selectRecommendedPlan(api, id);
    await saveCard(plan);
  }

  const confirm = () =>
    completeActivity({
      activity: activity && { id: activity.id, type: 'subscription' },
      tracking: null,
      save: async send => {
        await whileSending(() => save().then(send));
        analytics.track(AnalyticEvents.COVERAGE.COMPLETED, { label: 'PlanUpgraded', reason: 'active' });
        analytics.identify(String(id), { coverageType: 'PAID_SUBSCRIPTION' });
      },
      analyticsScreenName: AnalyticScreens.COVERAGE.TRIAL_STARTED,
      popupType: 'LEGACY_payment',
      popup: { translateHeader: hideOffer ? '' : 'TRANSLATION.PAYMENT.TRIAL_PAYMENT.TRIAL_STARTED' },
      failure: getErrorModalConfig,
    });

  return (
    <CardScreen>
      <SafeAreaView edges={['bottom', 'left', 'right']} testID="trialAddCardScreen" style={styles.page}>
        <KeyboardAwareScrollView ref={setScrollRef} onKeyboardShown={scrollToEnd} contentContainerStyle={styles.content}>
          <Card shouldHaveShadows={false} style={styles.card}>
            {hideOffer ? <MonthlyPrice /> : <TrialPrice />}
            <H3 aria-level={2} translate="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.CARD_DETAILS_TITLE" style={styles.heading} />
            {hideOffer && <Body>{`${translate('TRANSLATION.PAYMENT.TRIAL_PAYMENT.NOT_BILLED_UNTIL')} ${firstCharge}`}</Body>}
            <Locked when={isSending}>
              <StripeCreditCardField setCreditCardDetails={({ complete }) => setComplete(complete)} style={styles.field} />
            </Locked>
            <View style={styles.secure}>
              <Glyph name="lock" size={16} />
              <Caption translate="TRANSLATION.PAYMENT.TRIAL_PAYMENT.SECURE_PAYMENT" />
              <Glyph name="shield" size={16} />
            </View>
            <Divider style={styles.line} />
            <AcceptedCards style={styles.brands} />
            <CTAButton
              testID="confirmButton"
              translationKey="TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.CONFIRM"
              icon="check"
              disabled={!isComplete}
              onPress={confirm}
              style={styles.button}
            />
          </Card>
        </KeyboardAwareScrollView>
      </SafeAreaView>
    </CardScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { ...readingColumn, padding: DefaultScreenPadding },
  // Leaves a small phone's card field the width to stay on one line.
  card: { gap: SpacingScale.sm2, paddingVertical: SpacingScale.md2, paddingHorizontal: SpacingScale.sm2 },
  heading: { marginTop: SpacingScale.md },
  field: { minHeight: 50, marginVertical: 0, borderWidth: 1.5, borderRadius: 12, backgroundColor: Colors.white },
  secure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SpacingScale.sm },
  line: { marginHorizontal: 0, marginVertical: 0, backgroundColor: blue._20 },
  brands: { justifyContent: 'space-evenly' },
  button: { alignSelf: 'center', marginTop: SpacingScale.sm },
});
