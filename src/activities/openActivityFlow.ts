import type { Activity } from '@/core/activities/activity';
import type { OpenActivityOptions } from '@/core/activities/activityActions';
import type { Market } from '@/core/config/markets';
import { go, type Navigation } from '@/core/navigation/go';
import analytics from '@/core/telemetry/analytics';

function locationOf({ libraryItem, missedExercises }: OpenActivityOptions) {
  if (libraryItem) return 'ACTIVITY_LIBRARY';
  return missedExercises ? 'MISSED_EXERCISES' : 'ACTIVITY_LIST';
}

/** Opens the flow of an activity's type, without asking whether it may be opened. */
export function openActivityFlow(navigation: Navigation, activity: Activity, market: Market, options: OpenActivityOptions = {}) {
  const { libraryItem = false, weekNumber } = options;
  analytics.trackActivityViewed(activity, {
    location: locationOf(options),
    week_number: weekNumber ?? null,
    ...(activity.type === 'update_payment_method' && market === 'SE' && { activity_type: 'selfcare_activation_start' }),
  });
  const openSelfCare = () => go(navigation, 'KvPremium', { screen: 'SelfCareAboutScreen', params: { isHeadsupActivity: true } });

  switch (activity.type) {
    case 'exercise':
      return go(navigation, 'Exercise', { activity, libraryItem, weekNumber });
    case 'text_lesson':
      return go(navigation, 'Lesson', { activity, libraryItem, weekNumber });
    case 'functional_test':
      return go(navigation, 'FunctionalTest', { activity, weekNumber });
    case 'weekly_health_report':
      return go(navigation, 'WeeklyHealth', { activity, weekNumber });
    case 'followup_health_report':
      return go(navigation, 'FollowupHealth', { activity, weekNumber });
    case 'w1_health_report':
      return go(navigation, 'W1Health', { activity, weekNumber });
    case 'subscription':
      return go(navigation, 'Coverage', { screen: 'CoverageIntro', params: { activity } });
    case 'book_medical_referral_meeting':
      return go(navigation, 'BookReferralCall');
    case 'attestation_form':
      return go(navigation, 'Attestation', { activity });
    case 'update_payment_method':
      return market === 'SE' ? openSelfCare() : go(navigation, 'Payment');
    case 'self_care_activation':
      return openSelfCare();
    case 'physical_examination':
      return go(navigation, 'PhysicalExamination', { activity });
    case 'introduction':
      return go(navigation, 'GetStarted', { activity });
    case 'meet_your_pt':
      return go(navigation, 'MeetYourPhysio', { activity });
    case 'npo_consent':
      return go(navigation, 'NPOConsent', { activity });
    case 'payment_details':
      return go(navigation, 'PaymentDetails', { activity });
  }
}
