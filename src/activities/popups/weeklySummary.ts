import aimHigh from '@/assets/images/activities/weekly-summary-aim-high.svg';
import bronze from '@/assets/images/activities/weekly-summary-bronze.svg';
import gold from '@/assets/images/activities/weekly-summary-gold.svg';
import silver from '@/assets/images/activities/weekly-summary-silver.svg';
import { useFeatureFlags } from '@/core/config/featureFlags';
import { useAppConfig } from '@/core/root/contexts';
import { useGetStorageValue } from '@/core/storage/hooks';

const tiers = {
  gold: {
    picture: gold,
    header: 'TRANSLATION.WEEKLY-SUM_V2.POPUP_HEADING_100',
    message: 'TRANSLATION.WEEKLY-SUM_V2.POPUP_BODY_100',
    version: '2a',
  },
  silver: {
    picture: silver,
    header: 'TRANSLATION.WEEKLY-SUM_V2.POPUP_HEADING_70',
    message: 'TRANSLATION.WEEKLY-SUM_V2.POPUP_BODY_70',
    version: '2b',
  },
  bronze: {
    picture: bronze,
    header: 'TRANSLATION.WEEKLY-SUM_V2.POPUP_HEADING_40',
    message: 'TRANSLATION.WEEKLY-SUM_V2.POPUP_BODY_40',
    version: '2c',
  },
  aimHigh: {
    picture: aimHigh,
    header: 'TRANSLATION.WEEKLY-SUM_V2.POPUP_HEADING',
    message: 'TRANSLATION.WEEKLY-SUM_V2.POPUP_BODY',
    version: '2d',
  },
} as const;

/** What is said about a week, by the share of its exercises that were done. */
export function summaryOf(ratio: number) {
  if (ratio === 1) return tiers.gold;
  if (ratio > 0.7) return tiers.silver;
  return ratio > 0.4 ? tiers.bronze : tiers.aimHigh;
}

export function useIsWeeklySummarySharingEnabled(): boolean {
  const { sharing } = useAppConfig().weeklySummary;
  const { getFeatureFlag } = useFeatureFlags();
  return sharing === 'enabled' || (sharing === 'experiment' && getFeatureFlag('weekly_summary_share') === true);
}

/** Offered once a protocol week, on its days 2 to 4, after a week with at least one exercise done. Undecided while something is unknown. */
export function useWeeklySummaryModal(
  day: number | undefined,
  week: number | undefined,
  protocolWeekId: number | undefined,
  completedExercises: number | undefined,
): { shouldShow?: boolean } {
  const { data: lastShown, isPending } = useGetStorageValue('WEEKLY_SUMMARY_LAST_SHOWN_PROTOCOL_WEEK_ID');
  if (day === undefined || week === undefined || protocolWeekId === undefined || isPending) return {};
  return { shouldShow: week > 1 && Boolean(completedExercises) && lastShown !== protocolWeekId && day !== 1 && day <= 4 };
}
