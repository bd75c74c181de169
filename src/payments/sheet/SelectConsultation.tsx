import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import guidedCarePicture from '@/assets/images/guided/slide-physio.svg';
import { priceMinorToMajorUnit } from '@/core/payments/money';
import { useGetGuidedCarePricesQuery } from '@/core/payments/queries';
import { useSelfCareContext } from '@/core/subscriptions/selfCareContext';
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
import { formatPrice } from '@/localisation/formatPrice';
import { useTranslate } from '@/localisation/useTranslate';

import type { PurchaseStack } from './purchaseStack';
import { usePTOnDemandPrice } from './usePTOnDemandPrice';

const purchase = { premiumType: 'guidedCare', location: 'PTonDemand' } as const;

/** One consultation, or guided care? */
export function SelectConsultation({ navigation }: NativeStackScreenProps<PurchaseStack, 'SelectConsultation'>) {
  const translate = useTranslate();
  const consultation = usePTOnDemandPrice();
  const guidedCare = useGetGuidedCarePricesQuery();
  const { isActiveSelfcare, selfCareSubscription, subscriptionsStatus, refreshSubscriptions } = useSelfCareContext();
  const [choice, setChoice] = useState<'PtOnDemand' | 'GuidedCare'>('PtOnDemand');
  const choiceOf = (option: typeof choice) => ({ isSelected: choice === option, onSelect: () => setChoice(option) });

  const trackView = useEffectEvent(() =>
    analytics.track(AnalyticEvents.PT_ON_DEMAND.UPSELL_VIEWED, {
      premiumType: 'selfCare',
      billing_period: selfCareSubscription?.interval,
    }),
  );
  useEffect(() => trackView(), []);
