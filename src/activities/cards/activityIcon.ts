import administrationFile from '@/assets/images/activities/administration.svg';
import examinationFile from '@/assets/images/activities/examination.svg';
import introductionFile from '@/assets/images/activities/introduction.svg';
import membershipFile from '@/assets/images/activities/membership.svg';
import physioFile from '@/assets/images/activities/physio.svg';
import primerTestFile from '@/assets/images/activities/primer-test.svg';
import questionnaireFile from '@/assets/images/activities/questionnaire.svg';
import referralFile from '@/assets/images/activities/referral.svg';
import weeklyReportFile from '@/assets/images/activities/weekly-report.svg';
import type { Activity } from '@/core/activities/activity';
import type { Market } from '@/core/config/markets';

interface CardPicture {
  source: number | string;
  width: number | '100%';
  height: number | '100%';
}

const onSheet = { width: 112, height: 124 } as const;
const administration: CardPicture = { source: administrationFile, ...onSheet };
const questionnaire: CardPicture = { source: questionnaireFile, ...onSheet };
const weeklyReport: CardPicture = { source: weeklyReportFile, ...onSheet };
const referral: CardPicture = { source: referralFile, ...onSheet };
const examination: CardPicture = { source: examinationFile, width: 80, height: 77 };
const introduction: CardPicture = { source: introductionFile, width: 80, height: 77 };
const physio: CardPicture = { source: physioFile, width: 89, height: 155 };
const primerTest: CardPicture = { source: primerTestFile, width: 80, height: 109 };
const membership: CardPicture = { source: membershipFile, width: '100%', height: '100%' };

const remote = (address: string): CardPicture => ({ source: address, ...onSheet });

/** A card's picture: the server's drawing of an exercise, lesson or test, one of the app's own for everything else. */
export function activityIcon(activity: Activity, market: Market): CardPicture {
  switch (activity.type) {
    case 'exercise':
      return remote(activity.exercise.image_url);
    case 'text_lesson':
      return remote(activity.text_lesson.image_url);
    case 'functional_test':
      return activity.is_overridable ? primerTest : remote(activity.functional_test.image_url);
    case 'update_payment_method':
      return market === 'SE' ? membership : administration;
    case 'self_care_activation':
      return membership;
    case 'w1_health_report':
    case 'followup_health_report':
      return questionnaire;
    case 'weekly_health_report':
      return weeklyReport;
    case 'physical_examination':
      return examination;
    case 'book_medical_referral_meeting':
      return referral;
    case 'introduction':
      return introduction;
    case 'meet_your_pt':
      return physio;
    case 'subscription':
    case 'attestation_form':
    case 'npo_consent':
    case 'payment_details':
      return administration;
  }
}
