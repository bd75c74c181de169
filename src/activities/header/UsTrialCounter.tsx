import { useEffect } from 'react';

import { useNow } from '@/core/device/useNow';
import { go, type Navigation } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { useTranslate } from '@/localisation/useTranslate';
import { useTrial } from '@/payments/queries';

import { badge, DaysBadgeContent } from './DaysBadge';
import { trialDaysLeft } from './daysLeft';

/** How long the free trial still lasts, and the way to the plan after it. Tells the header when it is over with no card saved. */
export function UsTrialCounter({ onTrialExpired, navigation }: { onTrialExpired: (expired: boolean) => void; navigation: Navigation }) {
  const { id } = useUser();
  const trial = useTrial();
  const translate = useTranslate();
  const now = useNow();

  const isExpired = trial?.isExpired ?? false;
  const needsCard = isExpired && trial?.subscriptionStatus === 'active' && !trial.isPaymentRegistered;
  useEffect(() => onTrialExpired(needsCard), [needsCard, onTrialExpired]);
  useEffect(() => {
    if (!isExpired) return;
    analytics.track(AnalyticEvents.TRIAL.TRIAL_EXPIRED, { UserID: id });
    analytics.identify(String(id), { coverageType: 'TRIAL_EXPIRED' });
  }, [isExpired, id]);

  if (!trial?.startedOn || !trial.expiresOn || isExpired) return null;
  const daysLeft = trialDaysLeft(trial.startedOn, trial.expiresOn, now);
  const goesOn = trial.isPaymentRegistered;
  const urgent = daysLeft === 1 && !goesOn;

  return (
    <KeyboardDismissingPressable
      disabled={goesOn}
      hitSlop={6}
      onPress={() => go(navigation, 'Payment')}
      style={({ pressed }) => [badge.body, badge.raised, urgent && badge.urgent, pressed && (urgent ? badge.urgentPressed : badge.pressed)]}
    >
      <DaysBadgeContent urgent={urgent} label={`${daysLeft} ${translate('TRANSLATION.PROMO.DAYS_LEFT', { daysLeft })}`} />
    </KeyboardDismissingPressable>
  );
}
