import type { Activity } from '@/core/activities/activity';
import type { ActiveTherapist } from '@/core/treatment/activeTherapist';
import { getUserMarket } from '@/core/user/rules';
import type { User } from '@/core/user/user';
import type { TranslationKey } from '@/localisation/textKeys';
import type { useTranslate } from '@/localisation/useTranslate';

type Translate = ReturnType<typeof useTranslate>;

const plainTitles = {
  subscription: 'TRANSLATION.ACTIVITY_TITLES.UPDATE_INSURANCE',
  self_care_activation: 'TRANSLATION.KV_PREMIUM.ACTIVITY.CARD.TITLE',
  attestation_form: 'TRANSLATION.ACTIVITY_TITLES.ATTESTATION',
  w1_health_report: 'TRANSLATION.ACTIVITY_TITLES.W1_HEALTH_REPORT',
  weekly_health_report: 'TRANSLATION.ACTIVITY_TITLES.WEEKLY_HEALTH_REPORT',
  followup_health_report: 'TRANSLATION.ACTIVITY_TITLES.FOLLOWUP_HEALTH_REPORT',
  physical_examination: 'TRANSLATION.ACTIVITY_TITLES.PHYSICAL_EXAMINATION',
  book_medical_referral_meeting: 'TRANSLATION.ACTIVITY_TITLES.BOOK_REFERRAL_CALL',
  introduction: 'TRANSLATION.ACTIVITY_TITLES.GET_STARTED',
  npo_consent: 'TRANSLATION.NPO.CARD.TITLE',
  payment_details: 'TRANSLATION.PATIENT_CLAIM.CARD_TITLE',
} as const satisfies Partial<Record<Activity['type'], TranslationKey>>;

/** In Sweden a new payment method is the step into the Premium plan. */
const isSwedish = (user?: User) => user !== undefined && getUserMarket(user) === 'SE';

export function getActivityTitle(translate: Translate, activity: Activity, user?: User, activeTherapist?: ActiveTherapist): string {
  switch (activity.type) {
    case 'exercise': {
      const { title, level } = activity.exercise;
      return level > 1 ? `${title}\u00A0${level}` : title;
    }
    case 'text_lesson':
      return activity.text_lesson.title;
    case 'functional_test':
      return activity.functional_test.title;
    case 'update_payment_method':
      return translate(isSwedish(user) ? plainTitles.self_care_activation : 'TRANSLATION.ACTIVITY_TITLES.UPDATE_PAYMENT_METHOD');
    case 'meet_your_pt':
      return translate('TRANSLATION.ACTIVITY_TITLES.PHYSIO', { profession: activeTherapist?.profession ?? '' });
    default:
      return translate(plainTitles[activity.type]);
  }
}

export function getActivitySubtitle(translate: Translate, activity: Activity, user?: User): string | null {
  switch (activity.type) {
    case 'exercise':
      return activity.exercise.variation_title;
    case 'text_lesson': {
      const { part, total_parts } = activity.text_lesson;
      return total_parts > 1 ? translate('TRANSLATION.LESSON_PART', { number: part, part: total_parts }) : null;
    }
    case 'update_payment_method':
      return isSwedish(user) ? translate('TRANSLATION.KV_PREMIUM.ACTIVITY.CARD.BODY') : null;
    case 'self_care_activation':
      return translate('TRANSLATION.KV_PREMIUM.ACTIVITY.CARD.BODY');
    case 'payment_details':
      return translate('TRANSLATION.PATIENT_CLAIM.CARD_SUB_TITLE');
    default:
      return null;
  }
}
