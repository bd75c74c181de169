import type { Activity, ActivityTypeEnum } from '@/core/activities/activity';
import type { Market } from '@/core/config/markets';
import type { TranslationKey } from '@/localisation/textKeys';

/** The word above a card's title. */
export const activityHeadingKeys = {
  exercise: 'TRANSLATION.EXERCISE',
  text_lesson: 'TRANSLATION.LESSON',
  functional_test: 'TRANSLATION.FUNCTIONAL_TEST',
  subscription: 'TRANSLATION.UPDATE_INSURANCE',
  update_payment_method: 'TRANSLATION.UPDATE_PAYMENT_METHOD',
  self_care_activation: 'TRANSLATION.KV_PREMIUM.ACTIVITY.CARD.HEADER',
  attestation_form: 'TRANSLATION.ATTESTATION.ACTIVITY_HEADING',
  w1_health_report: 'TRANSLATION.FOLLOW_UP',
  weekly_health_report: 'TRANSLATION.HEALTH_REPORT',
  followup_health_report: 'TRANSLATION.FOLLOW_UP',
  physical_examination: 'TRANSLATION.PHYSICAL_EXAMINATION.ACTIVITY_HEADING',
  book_medical_referral_meeting: 'TRANSLATION.REFERRAL.ACTIVITY_HEADING',
  introduction: 'TRANSLATION.ABOUT_US',
  meet_your_pt: 'TRANSLATION.INTRODUCTION',
  npo_consent: 'TRANSLATION.REFERRAL.ACTIVITY_HEADING',
  payment_details: 'TRANSLATION.PATIENT_CLAIM.CARD_NAME',
} as const satisfies Record<ActivityTypeEnum, TranslationKey>;

export function headingOf({ type, is_overridable }: Activity, market: Market) {
  if (type === 'update_payment_method') return activityHeadingKeys[market === 'SE' ? 'self_care_activation' : type];
  return is_overridable ? 'TRANSLATION.PRIMER' : activityHeadingKeys[type];
}
