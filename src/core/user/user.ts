/** Whether the patient lets research use the treatment data. */
export const ResearchConsentState = {
  YES: 'yes',
  NO: 'no',
  MAYBE_LATER: 'maybe_later',
  UNANSWERED: 'unanswered',
} as const;
export type ResearchConsentState = (typeof ResearchConsentState)[keyof typeof ResearchConsentState];

export type UserState =
  | 'in_first_health_form'
  | 'in_health_questions_completed'
  | 'in_primary_care_group'
  | 'in_introduction'
  | 'in_treatment'
  | 'explore'
  | 'treatment_ended';

export type Country = 'Sweden' | 'France' | 'United_Kingdom' | 'USA';

export type SubscriptionStatus = 'incomplete' | 'incomplete_expired' | 'trialing' | 'active' | 'past_due' | 'canceled' | 'unpaid';

export type Joint = 'hip' | 'knee' | 'lower_back' | 'hand' | 'shoulder' | 'neck' | 'elbow' | 'foot' | 'wrist' | 'lower_leg';

export interface HealthJournal {
  most_painful_location_id: number;
  /** "undefined" is the server's word for a joint without sides. */
  most_painful_location: { location: Joint; lateral_location: 'left' | 'right' | 'undefined' };
  gender: 'male' | 'female';
  /** Centimetres and kilograms, in the US inches and pounds. */
  height: number;
  weight: number;
}

export interface PatientProfile {
  country: Country;
  phone_number: string | null;
  zip_code: string | null;
  birthday: string | null;
  us_state: { code: string } | null;
  therapist_id: number | null;
  health_care_provider_id: number | null;
  affiliate_id: number | null;
  gdpr_consent: boolean;
  boa_consent: boolean;
  research_consent_state: ResearchConsentState;
  research_consent_answered_at: string | null;
  health_journal: HealthJournal | null;
  daily_reminder_enabled: boolean;
  /** The time on the patient's wall, such as "07:30", never converted. */
  daily_reminder_time: string | null;
  groups_push_enabled: boolean;
  groups_tac_accepted_at: string | null;
  in_self_care: boolean;
  stripe_customer_id: string | null;
  stripe_subscription_id: string | null;
  stripe_subscription_status: SubscriptionStatus | null;
  messages_disabled: boolean;
  physical_examination_pending: boolean;
  pt_on_demand_enabled: boolean;
  exercise_badge_ab_test_inclusion: boolean;
  /** Switches for this patient alone, such as "GUIDED_CARE_ENABLED". */
  feature_flags: string[];
  end_treatment_at: string | null;
}

export interface Payer {
  id: number;
  name: string;
  category: 'public_sector' | 'private_sector';
}

export interface TreatmentPause {
  currently_active: boolean;
  starts_at: string;
  ends_at: string | null;
}

export interface Avatars {
  small: string | null;
  medium: string | null;
  large: string | null;
}

/** The signed-in patient. */
export interface User {
  id: number;
  /** Missing only after a first BankID sign-in. */
  email: string | null;
  first_name: string;
  last_name: string;
  preferred_name: string | null;
  state: UserState;
  /** True when daily e-mails are switched off. */
  unsubscribed: boolean;
  created_at: string;
  current_course_strategy: string;
  language_code: string;
  invited_by_id: number | null;
  payer: Payer | null;
  treatment_pause: TreatmentPause | null;
  groups: { eligibility: { eligible?: boolean; reason?: string }; membership?: { id: number } | null; card_dismissed?: boolean };
  account_alerts: string[] | null;
  covered: boolean;
  free_trial: boolean;
  avatars: Avatars | null;
  /** The patient's US clinic; worked out by the app, never sent by the server. */
  provider_group_clinic?: string;
  patient_profile: PatientProfile;
}
