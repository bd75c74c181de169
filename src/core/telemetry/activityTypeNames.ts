/** The names under which activity types reach the analytics service, which are older than the types themselves. */
export const ActivityTypeForLegacyTracking: Partial<Record<string, string>> = {
  introduction: 'GET_STARTED',
  meet_your_pt: 'MEET_YOUR_PHYSIO',
  exercise: 'EXERCISE',
  text_lesson: 'TEXT_LESSON',
  followup_health_report: 'FOLLOW_UP',
  book_medical_referral_meeting: 'BOOK_REFERRAL_CALL',
  attestation_form: 'ATTESTATION',
  weekly_health_report: 'HEALTH_REPORT',
  functional_test: 'FUNCTIONAL_TEST',
  w1_health_report: 'W1_HEALTH',
  update_payment_method: 'UPDATE_PAYMENT_METHOD',
  subscription: 'UPDATE_INSURANCE',
  self_care_activation: 'SELFCARE_ACTIVATION_ACTIVITY',
  physical_examination: 'PHYSICAL_EXAMINATION',
  payment_details: 'PATIENT_CLAIM',
};
