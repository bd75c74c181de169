/**
 * The names of screen views that differ from the route's own. Reports are keyed on them letter for letter: never correct one.
 */
export const AnalyticScreens = {
  ACCOUNT: {
    CLOSE_ACCOUNT_CONFIRMATION_MODAL: 'Close account confirmation modal',
  },
  VIDEO_CALL: {
    ENDED: 'Ended Video Call',
    IN_CALL: 'In Video Call',
    INCOMING_MODAL: 'Incoming Video Call Modal',
    MISSED_MODAL: 'Missed Call Modal',
  },
  VOICE_CALL: {
    ENDED: 'Ended Voice Call',
    IN_CALL: 'In Voice Call',
    INCOMING_MODAL: 'Incoming Voice Call Modal',
    MISSED_MODAL: 'Missed Voice Call Modal',
  },
  ERROR: {
    DEFAULT: 'Default error screen',
  },
  FOLLOWUP_HEALTH_PAGE: {
    WARNING_MODAL: 'Followup health page warning modal',
    COMPLETED: 'FollowupHealthOutro',
  },
  NOTIFICATIONS: {
    ACCESS_MODAL: 'Notifciation access modal',
  },
  SUBSCRIPTION: {
    RE_ACTIVATION: 'Subscription re-activation modal',
    CANCEL: 'Subscription cancel modal',
  },
  REFERRAL: {
    INTRO: 'ReferralCallIntro',
    MANUAL: 'ReferralCallManual',
    DOCTOR_INFO: 'ReferralCallDoctorInfo',
    DOCTOR_VERIFY_INFO: 'ReferralCallDoctorVerify',
    DOCTOR_INFO_CONFIRM: 'ReferralCallDoctorInfoConfirm',
    SUPPORT: 'ReferralCallSupport',
    EU: {
      INTRO: 'ReferralIntro',
      QUESTION_INTRO: 'ReferralQuestionIntro',
      SEND: 'ReferralSend',
      DOCTOR: 'ReferralDoctor',
      NO_REFERRAL: 'ReferralNoReferral',
    },
    QUESTIONNAIRE: {
      INTRO: 'ReferralQuestionnaire Intro',
      NO_REFERRAL: 'ReferralQuestionnaire NoReferral',
      QUESTION_INTRO: 'ReferralQuestionnaire QuestionIntro',
      SEND: 'ReferralQuestionnaire Send',
      TYPEFORM: 'ReferralQuestionnaire Typeform',
      DOCTOR: 'ReferralQuestionnaire Doctor',
      COMPLETED: 'ReferralQuestionnaire Completed',
    },
  },
  ATTESTATION: {
    COMPLETED: 'Attestation Completed',
  },
  PHYSICAL_EXAMINATION: {
    COMPLETED: 'Completed',
  },
  FUNCTIONAL_TEST: {
    COMPLETED: 'FunctionalTestCompleted',
  },
  GET_STARTED: {
    COMPLETED: 'HowTreatmentWorksCompleted',
  },
  COVERAGE: {
    TRIAL_STARTED: 'TrialStarted',
  },
  PAYMENT: {
    COMPLETED: 'PaymentCompleted',
  },
  SELFCARE: {
    PAYMENT: {
      COMPLETED: 'SelfCarePaymentComplete',
    },
  },
  WEEKLY_HEALTH: {
    COMPLETED: 'WeeklyHealthOutro',
  },
  W1_HEALTH: {
    COMPLETED: 'W1HealthOutro',
  },
  LESSON: {
    COMPLETED: 'QuizCompletion',
  },
  MEET_YOUR_PHYSIO: {
    COMPLETED: 'MeetYourPhysioCompleted',
  },
  EXERCISE: {
    COMPLETED: 'ExerciseCompleted',
  },
  NPO: {
    COMPLETED: 'NPOCompleted',
  },
  PAYMENT_DETAILS_ACTIVITY: {
    COMPLETED: 'PaymentDetailsActivityCompleted',
  },
} as const;
