import type { ActivityTypeEnum } from '@/core/activities/activity';

import { blue, Colors, orange, purple, teal, yellow } from '../tokens/colors';

interface ActivityColors {
  /** The start sign on a card. */
  primary: string;
  /** The pale ground behind pictures. */
  secondary: string;
  /** The word above a card's title. */
  text: string;
}

const healthReport: ActivityColors = { primary: purple._80, secondary: purple._10, text: purple._80 };
const administration: ActivityColors = { primary: blue._80, secondary: blue._10, text: blue._90 };

/** Tells kinds of activities apart at a glance. */
export const ActivityColor: Record<ActivityTypeEnum, ActivityColors> = {
  exercise: { primary: orange._80, secondary: orange._10, text: orange._70 },
  text_lesson: { primary: teal._80, secondary: teal._10, text: teal._80 },
  functional_test: { primary: yellow._90, secondary: yellow._10, text: Colors.senaryText },
  w1_health_report: healthReport,
  weekly_health_report: healthReport,
  followup_health_report: healthReport,
  meet_your_pt: { ...administration, text: blue._100 },
  attestation_form: administration,
  book_medical_referral_meeting: administration,
  introduction: administration,
  physical_examination: administration,
  self_care_activation: administration,
  update_payment_method: administration,
  subscription: administration,
  npo_consent: administration,
  payment_details: administration,
};
