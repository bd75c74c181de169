/** What the server keeps of a patient, in the words of its answers. */
export type Market = 'SE' | 'FR' | 'UK' | 'US';
export type Language = 'sv' | 'en' | 'fr' | 'es';

export const joints = ['hip', 'knee', 'lower_back', 'hand', 'shoulder', 'neck', 'elbow', 'foot', 'wrist', 'lower_leg'] as const;
export type Joint = (typeof joints)[number];

export interface Avatars {
  small: string | null;
  medium: string | null;
  large: string | null;
}
export interface HealthJournal {
  most_painful_location_id: number;
  most_painful_location: { location: Joint; lateral_location: 'left' | 'right' | 'undefined' };
  gender: 'male' | 'female';
  height: number;
  weight: number;
}
export interface PatientProfile {
  country: 'Sweden' | 'France' | 'United_Kingdom' | 'USA';
  phone_number: string | null;
  zip_code: string | null;
  birthday: string | null;
  us_state: { code: string } | null;
  therapist_id: number | null;
  health_care_provider_id: number | null;
  affiliate_id: number | null;
  gdpr_consent: boolean;
  boa_consent: boolean;
  health_journal: HealthJournal | null;
  research_consent_state: 'yes' | 'no' | 'maybe_later' | 'unanswered';
  research_consent_answered_at: string | null;
  groups_tac_accepted_at: string | null;
  daily_reminder_enabled: boolean;
  daily_reminder_time: string | null;
  groups_push_enabled: boolean;
  in_self_care: boolean;
  stripe_customer_id: string | null;
  stripe_subscription_id: string | null;
  stripe_subscription_status: string | null;
  messages_disabled: boolean;
  physical_examination_pending: boolean;
  pt_on_demand_enabled: boolean;
  exercise_badge_ab_test_inclusion: boolean;
  feature_flags: string[];
  end_treatment_at: string | null;
}
export interface User {
  id: number;
  email: string | null;
  first_name: string;
  last_name: string;
  preferred_name: string | null;
  state: 'in_first_health_form' | 'in_introduction' | 'in_treatment' | 'explore' | 'treatment_ended';
  unsubscribed: boolean;
  created_at: string;
  language_code: Language;
  invited_by_id: number | null;
  current_course_strategy: 'default' | 'custom';
  payer: { id: number; name: string; category: string };
  treatment_pause: { currently_active: boolean; starts_at: string; ends_at: string | null } | null;
  account_alerts: string[];
  covered: boolean;
  free_trial: boolean;
  avatars: Avatars;
  groups: { eligibility: { eligible: boolean; reason: string }; membership?: { id: number }; card_dismissed: boolean };
  patient_profile: PatientProfile;
}

export type ActivityList = 'activities' | 'yesterdays_exercises' | 'todays_exercises' | 'health_questionnaires';

/** An activity as it is kept; its texts are added when it is read, in the language asked for. */
export interface PlannedActivity {
  id: number;
  type: string;
  completed_on: string | null;
  required: boolean;
  /** The patient's date when it was done: yesterday's exercises stay in their list if they are done today. */
  doneOn?: string;
  list: ActivityList;
  /** The day of an exercise; it decides between today's list and yesterday's. */
  date: string | null;
  exercise?: { key: string; level: number; firstTime: boolean };
  lesson?: { key: string; partId: number };
  /** Members that replace those of `activityRecord`. */
  members?: Record<string, unknown>;
}
export interface Report {
  value: number;
  week_number: number;
  /** The health report that it came with. */
  activity?: number;
}
export interface Plan {
  week: { id: number; week_number: number; start_date: string };
  items: PlannedActivity[];
  /** The day up to which exercises have been given out. */
  plannedUntil: string;
  levels: Record<string, number>;
  lastWeek: { total_exercises: number; completed_exercises: number } | null;
  /** Exercises (with their level) and lessons given out so far. */
  library: { exercises: Record<string, number>; lessons: string[] };
  pain: Report[];
  functionality: Report[];
}

export interface Course {
  course_week: number | null;
  location: Joint | null;
}

export interface Appointment {
  id: number;
  address: string | null;
  mode: 'digital' | 'physical' | null;
  medium: 'voice' | 'phone' | 'video' | 'face_to_face';
  purpose: 'follow_up' | 'kick_off' | 'general' | 'discharge_call';
  start_time: string;
  end_time: string;
  state: string | null;
  cents: number | null;
  currency: string | null;
  health_care_professional_id: number;
  health_care_professional_full_name: string;
  health_care_professional_avatar: Avatars | null;
  health_care_provider_service_id: number | null;
  health_care_service_name: string | null;
  payment_method: 'bank_card' | 'on_site' | 'exemption_card' | 'free' | 'none' | null;
  modify_appointment_url?: string | null;
}

export interface Goal {
  id: number;
  patient_id: number;
  free_text: string | null;
  pain: number | null;
  functionality: number | null;
  baseline_pain: number | null;
  baseline_functionality: number | null;
}

export interface CallRecord {
  id: number;
  /** Opens the room: the receiver's token of a video call, or what the voice service gave for the identifier. */
  token: string;
  identifier: string;
  state: 'created' | 'ringing' | 'ongoing' | 'completed' | 'missed' | 'rejected';
  created_at: string;
  acknowledged_missed_at: string | null;
  caller: { present: boolean; microphone: boolean; camera: boolean };
  /** When the patient's side last looked into the room, in milliseconds. */
  seenAt: number | null;
}

export interface DropIn {
  enabled: boolean;
  available: boolean;
  session: { id: number; created_at: string; state: 'claimed' | 'in_review' | 'completed' | 'canceled'; since: number } | null;
}

export interface StoredMessage {
  id: number;
  type: string;
  created_at: string;
  read_at: string | null;
  fromPatient: boolean;
  body: string | null;
  members?: Record<string, unknown>;
}

export interface CoveragePlan {
  status: 'active' | 'inactive' | 'deleted';
  is_free_trial: boolean;
  started_on: string;
  expires_on: string;
  subscription_started: boolean;
  subscription_plan: { id: number };
  upcoming_subscription_plan: { id: number; cost_cents: number };
  accumulated_discount_cents: number | null;
}
export interface Insurance {
  status: 'eligible' | 'unknown' | 'ineligible';
  copay_consent: boolean;
  insurance_company_name: string;
  member_id: string;
  secondary_payer: Insurance | null;
}
/** What a patient in the US has of plans, insurers and clinics. */
export interface Coverage {
  plan: CoveragePlan | null;
  insurance: Insurance | null;
  trialDays: number;
  clinics: { id: number; name: string }[];
  clinic: string | null;
  doctor: { first_name: string | null; last_name: string | null; phone_number: string | null } | null;
  checks: { token: string; asked: number; outcome: Record<string, unknown> | null; insurance: Insurance | null }[];
}
