import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { inKronor } from '@/core/payments/money';
import type { PricePackage } from '@/core/payments/prices';
import type { PremiumType } from '@/core/subscriptions/subscription';
import { usePlanPrices } from '@/core/subscriptions/usePlanPrices';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { LoadingView } from '@/design-system/content/LoadingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { Pill } from '@/design-system/payments/Pill';
import { PlanCard } from '@/design-system/payments/PlanCard';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';
import { takeFocus } from '@/platform/focus';

export interface PremiumBillingPeriodProps {
  kvPremiumType: PremiumType;
  /** Given the full price, also where only the added cost is shown. */
  onPackagePicked(pricePackage: PricePackage): void;
  /** Where the purchase began, for the analytics. */
  location?: string;
}

/** Asks whether the plan is to be paid by the month or by the year. Fills a screen below its header. */
export default function PremiumBillingPeriod({ kvPremiumType, onPackagePicked, location }: PremiumBillingPeriodProps) {
  const translate = useTranslate();
  const { data: prices, isError, refetch, isAdded, paidAlready } = usePlanPrices(kvPremiumType);
  const [period, setPeriod] = useState<'year' | 'month'>('year');

  const trackView = useEffectEvent(() =>
    analytics.track(AnalyticEvents.KV_PREMIUM.BILLING_PERIOD_VIEWED, { premiumType: kvPremiumType, location }),
  );
  useEffect(() => trackView(), []);

  if (isError) return <LoadFailed onRetry={refetch} />;
  if (!prices) return <LoadingView loading />;

  const { year, month } = prices;
  const perYear = isAdded ? 'TRANSLATION.PREMIUM.CHECKOUT.YEARLY_PAY_INCREASE' : 'TRANSLATION.GUIDED_CARE.CHECKOUT.YEARLY_PAY';
  const perMonth = isAdded ? 'TRANSLATION.PREMIUM.CHECKOUT.MONTHLY_PAY_INCREASE' : 'TRANSLATION.GUIDED_CARE.CHECKOUT.MONTHLY_PAY';
  const savings = { price: inKronor(year.discount ?? 0) };

  return (
    <StickyFooterLayout
      edges={['bottom', 'left', 'right']}
      footer={
        <CTAButton
          translationKey="TRANSLATION.GUIDED_CARE.UPGRADE.CHECKOUT"
          icon="arrow"
          onPress={() => onPackagePicked(prices[period])}
          style={styles.button}
        />
      }
    >
      <View style={styles.page}>
        <H3 aria-level={1} ref={takeFocus} translate="TRANSLATION.GUIDED_CARE.CHECKOUT.HEADER" />
        <Body translate={isAdded ? 'TRANSLATION.GUIDED_CARE.CHECKOUT.BODY_ADDED_COST' : 'TRANSLATION.GUIDED_CARE.CHECKOUT.BODY'} />
        <View role="radiogroup" aria-label={translate('TRANSLATION.GUIDED_CARE.CHECKOUT.HEADER')} style={styles.periods}>
          <PlanCard
            testID="yearly"
            heading="TRANSLATION.GUIDED_CARE.CHECKOUT.YEARLY"
            subtitle="TRANSLATION.GUIDED_CARE.CHECKOUT.YEARLY_SUBTITLE"
            price={{ translate: perYear, translateParams: { price: inKronor(year.monthPrice - paidAlready) } }}
            choice={{ isSelected: period === 'year', onSelect: () => setPeriod('year') }}
            pill={<Pill translate="TRANSLATION.GUIDED_CARE.CHECKOUT.YEARLY_SAVE" translateParams={savings} />}
          />
          <PlanCard
            testID="monthly"
            heading="TRANSLATION.GUIDED_CARE.CHECKOUT.MONTHLY"
            subtitle="TRANSLATION.GUIDED_CARE.CHECKOUT.MONTHLY_SUBTITLE"
            price={{ translate: perMonth, translateParams: { price: inKronor(month.monthPrice - paidAlready) } }}
            choice={{ isSelected: period === 'month', onSelect: () => setPeriod('month') }}
          />
        </View>
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.sm2, paddingVertical: SpacingScale.md },
  periods: { gap: SpacingScale.md, marginTop: SpacingScale.md2 },
  button: { alignSelf: 'center' },
});
