import { View } from 'react-native';

import { useNow } from '@/core/device/useNow';
import { useTranslate } from '@/localisation/useTranslate';

import { badge, DaysBadgeContent } from './DaysBadge';
import { treatmentDaysLeft } from './daysLeft';

/** Counts the last days of a treatment that ends because the patient has not been active. */
export function EndTreatmentAlert({ endsAt }: { endsAt: string }) {
  const translate = useTranslate();
  const daysLeft = treatmentDaysLeft(endsAt, useNow());
  const urgent = daysLeft === 1;
  return (
    <View style={[badge.body, urgent && badge.urgent]}>
      <DaysBadgeContent urgent={urgent} label={translate('TRANSLATION.ACTIVITIES_TODAY.END_TREATMENT_ALERT.DAYS_LEFT', { daysLeft })} />
    </View>
  );
}
