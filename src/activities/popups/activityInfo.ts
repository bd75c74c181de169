import hand from '@/assets/images/activities/week-info-hand.svg';
import hipKnee from '@/assets/images/activities/week-info-hip-knee.svg';
import lowerBack from '@/assets/images/activities/week-info-lower-back.svg';
import shoulderNeck from '@/assets/images/activities/week-info-shoulder-neck.svg';
import { useGetStorageValue } from '@/core/storage/hooks';
import type { Joint } from '@/core/user/user';
import type { TranslationKey } from '@/localisation/textKeys';

interface ActivityInfo {
  /** The protocol week in which it shows, a week or two before the equipment is needed. */
  week: number;
  header: TranslationKey;
  text: TranslationKey;
  picture: number;
}

const lying: ActivityInfo = {
  week: 8,
  header: 'TRANSLATION.ACTIVITIES_INFO.WEEK_NINE.HEADER',
  text: 'TRANSLATION.ACTIVITIES_INFO.WEEK_NINE.TEXT',
  picture: hipKnee,
};
const longBand = 'TRANSLATION.ACTIVITIES_INFO.WEEK_ELEVEN.HEADER';

const infos: Partial<Record<string, ActivityInfo>> = {
  hip: lying,
  knee: lying,
  lower_back: { week: 10, header: longBand, text: 'TRANSLATION.ACTIVITIES_INFO.WEEK_ELEVEN.TEXT', picture: lowerBack },
  hand: {
    week: 5,
    header: 'TRANSLATION.ACTIVITIES_INFO.WEEK_FIVE.HEADER',
    text: 'TRANSLATION.ACTIVITIES_INFO.WEEK_FIVE.TEXT',
    picture: hand,
  },
  shoulder: { week: 8, header: longBand, text: 'TRANSLATION.ACTIVITIES_INFO.SHOULDER.W8_TEXT', picture: shoulderNeck },
  neck: { week: 10, header: longBand, text: 'TRANSLATION.ACTIVITIES_INFO.NECK.W10_TEXT', picture: shoulderNeck },
} satisfies Partial<Record<Joint, ActivityInfo>>;

/** What a patient should get ready in this week of the plan, if anything. */
export function activityInfoFor(location: string, week: number): ActivityInfo | undefined {
  const info = infos[location];
  return info?.week === week ? info : undefined;
}

/** Each joint's information shows once, in its week. Undecided while something is unknown. */
export function useActivityInfoModal(week: number | undefined, location: string | undefined): { shouldShow?: boolean } {
  const { data: seenWeek = 0, isPending } = useGetStorageValue('SEEN_WEEK_ACTIVITY');
  if (week === undefined || location === undefined || isPending) return {};
  return { shouldShow: week > seenWeek && activityInfoFor(location, week) !== undefined };
}
