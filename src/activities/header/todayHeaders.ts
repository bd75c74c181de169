import type { UserState } from '@/core/user/user';
import type { TranslationKey } from '@/localisation/textKeys';

export interface DayState {
  state: UserState;
  week?: number;
  day?: number;
  alerts?: readonly string[];
  notCompletedActivitiesToday: number;
  completedActivitiesToday: number;
  regularScheduledActivities: number;
  dayCompleted: boolean;
  missedExercisesTodo: number;
  /** Something about coverage or payment is to be done. */
  hasPaymentActivity: boolean;
  stripeSubscription: string | null;
  inSelfCare: boolean;
  isWaitingForCustomTreatment: boolean;
}

interface HeaderChoice {
  header: TranslationKey;
  subHeader: TranslationKey | '';
  subHeaderExtra: TranslationKey | '';
  subHeaderParam: number;
}

/** A day with this many activities is a lot: the patient hears what matters most. */
const many = 5;

const completed = (day: DayState, isIntroduction: boolean, isBlocked: boolean): TranslationKey | '' => {
  if (isIntroduction) return day.isWaitingForCustomTreatment ? '' : 'TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.COMPLETED.INTRODUCTION';
  if (isBlocked) return 'TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.COMPLETED.RESTART_TOMORROW';
  if (day.missedExercisesTodo > 0) return 'TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.COMPLETED.CATCH_UP';
  return 'TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.COMPLETED.NOT_INTRODUCTION';
};

function encouragement(day: DayState): TranslationKey | '' {
  if (day.completedActivitiesToday > 0) return '';
  if (day.regularScheduledActivities >= many) {
    return day.hasPaymentActivity
      ? 'TRANSLATION.ACTIVITIES_TODAY.SECOND_TEXT.NOT_BLOCKED.MANY_UNCOMPLETED_INCL_PAY'
      : 'TRANSLATION.ACTIVITIES_TODAY.SECOND_TEXT.NOT_BLOCKED.MANY_UNCOMPLETED';
  }
  return day.missedExercisesTodo > 0 ? 'TRANSLATION.ACTIVITIES_TODAY.SECOND_TEXT.NOT_BLOCKED.CATCH_UP2' : '';
}

/** How the patient is greeted, and what is said about the day. */
export function todayHeaders(day: DayState): HeaderChoice {
  const once = (name: string) => day.alerts?.filter(alert => alert === name).length === 1;
  const isIntroduction = day.state === 'in_introduction' || day.week === 0;
  // The week is over, but something in it is still to be done.
  const isBlocked = (day.day ?? 0) >= 8 && (day.week ?? 0) >= 1 && (once('week_starts_tomorrow') || once('week_due'));
  const greeting = { subHeaderExtra: '', subHeaderParam: day.notCompletedActivitiesToday } as const;

  if (day.dayCompleted) {
    return {
      header: day.isWaitingForCustomTreatment
        ? 'TRANSLATION.ACTIVITIES_TODAY.HEADERS.NOT_BLOCKED'
        : 'TRANSLATION.ACTIVITIES_TODAY.HEADERS.COMPLETED',
      subHeader: completed(day, isIntroduction, isBlocked),
      subHeaderExtra: '',
      subHeaderParam: day.missedExercisesTodo,
    };
  }
  if (isBlocked && day.inSelfCare && day.stripeSubscription) {
    return {
      ...greeting,
      header: 'TRANSLATION.ACTIVITIES_TODAY.HEADERS.REJOIN_SELFCARE_BLOCKED',
      subHeader: 'TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.REJOIN_SELFCARE_BLOCKED.SUBHEADER',
    };
  }
  if (isBlocked) {
    return {
      ...greeting,
      header: 'TRANSLATION.ACTIVITIES_TODAY.HEADERS.BLOCKED',
      subHeader: 'TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.BLOCKED.SUBHEADER',
    };
  }
  if (isIntroduction) {
    return {
      ...greeting,
      header: 'TRANSLATION.ACTIVITIES_TODAY.HEADERS.NOT_BLOCKED',
      subHeader: 'TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.NOT_BLOCKED.INTRODUCTION',
    };
  }
  return {
    header: 'TRANSLATION.ACTIVITIES_TODAY.HEADERS.NOT_BLOCKED',
    subHeader:
      day.completedActivitiesToday > 0
        ? 'TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.NOT_BLOCKED.HAS_COMPLETED'
        : 'TRANSLATION.ACTIVITIES_TODAY.SUB_HEADERS.NOT_BLOCKED.NO_COMPLETED',
    subHeaderExtra: encouragement(day),
    subHeaderParam: day.notCompletedActivitiesToday,
  };
}
