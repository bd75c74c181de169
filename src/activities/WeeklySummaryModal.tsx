import { useFocusEffect, useNavigation, type StaticScreenProps } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useCallback } from 'react';

import { go } from '@/core/navigation/go';
import type { TopRoutes } from '@/core/navigation/routes';
import { useSetStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { GenericPopUpModal } from '@/design-system/dialogs/GenericPopUpModal';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';

import { summaryOf, useIsWeeklySummarySharingEnabled } from './popups/weeklySummary';

const { WEEKLY_SUMMARY_POPUP_SHOWN, WEEKLY_SUMMARY_POPUP_DISMISSED } = AnalyticEvents.WEEKLY_SUMMARY_POPUP;

/** Praise, or a nudge, for last week's exercises. The week counts as seen once the patient closes it. */
export default function WeeklySummaryModal({ route }: StaticScreenProps<TopRoutes['WeeklySummaryModal']>) {
  const { completedExercises, totalExercises, currentProtocolWeek, currentProtocolWeekId } = route.params;
  const navigation = useNavigation();
  const pop = usePopOwnRoute();
  const { mutateAsync: storeSeenWeek } = useSetStorageValue('WEEKLY_SUMMARY_LAST_SHOWN_PROTOCOL_WEEK_ID');
  const isSharingEnabled = useIsWeeklySummarySharingEnabled();
  const ratio = completedExercises / totalExercises;
  const { picture, header, message, version } = summaryOf(ratio);

  const track = useCallback(
    (event: typeof WEEKLY_SUMMARY_POPUP_SHOWN | typeof WEEKLY_SUMMARY_POPUP_DISMISSED) =>
      analytics.track(event, {
        version,
        current_protocol_week: currentProtocolWeek,
        completed_exercises: completedExercises,
        total_exercises: totalExercises,
      }),
    [version, currentProtocolWeek, completedExercises, totalExercises],
  );
  useFocusEffect(useCallback(() => track(WEEKLY_SUMMARY_POPUP_SHOWN), [track]));

  async function dismiss() {
    track(WEEKLY_SUMMARY_POPUP_DISMISSED);
    await storeSeenWeek(currentProtocolWeekId).catch(() => {}); // first, else Today would offer it again
    pop();
  }

  const counts = { completedExercises, totalExercises };
  const testID = 'weeklySummaryButton';
  const button =
    isSharingEnabled && ratio >= 0.4
      ? ({
          translate: 'TRANSLATION.WEEKLY-SUM_V2.SHARE_BUTTON',
          onPress: () => go(navigation, 'ShareWeeklySummaryScreen', { ratio }),
          testID,
        } as const)
      : ({ translate: 'TRANSLATION.OK', onPress: dismiss, testID } as const);

  return (
    <GenericPopUpModal
      icon={<Image source={picture} contentFit="contain" aria-hidden style={{ width: 232, height: 137 }} />}
      translateHeader={header}
      translateHeaderParams={counts}
      translateMessage={message}
      translateMessageParams={counts}
      buttons={[button]}
      onClose={dismiss}
    />
  );
}
