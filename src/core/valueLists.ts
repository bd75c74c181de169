// Lists of values that the service and the app share, and that no screen reads yet: whoever needs one takes it into its own folder.

export const AppointmentPurpose = {
  FOLLOW_UP: 'FOLLOW_UP',
  GENERAL: 'GENERAL',
  KICK_OFF: 'KICK_OFF',
} as const;
export type AppointmentPurpose = (typeof AppointmentPurpose)[keyof typeof AppointmentPurpose];

export const JointQualifier = {
  LEFT: 'LEFT',
  RIGHT: 'RIGHT',
  UNDEFINED: 'UNDEFINED',
} as const;
export type JointQualifier = (typeof JointQualifier)[keyof typeof JointQualifier];

export const JointType = {
  ELBOW: 'ELBOW',
  FOOT: 'FOOT',
  HAND: 'HAND',
  HIP: 'HIP',
  JAW: 'JAW',
  KNEE: 'KNEE',
  LOWER_BACK: 'LOWER_BACK',
  NECK: 'NECK',
  SHOULDER: 'SHOULDER',
  SPINE: 'SPINE',
} as const;
export type JointType = (typeof JointType)[keyof typeof JointType];

/** The notices that the landing page can open with. */
export enum LandingPageModals {
  ACCOUNT_CLOSED = 0,
}

export const MessageDirection = {
  FROM_PATIENT: 'FROM_PATIENT',
  FROM_THERAPIST: 'FROM_THERAPIST',
} as const;
export type MessageDirection = (typeof MessageDirection)[keyof typeof MessageDirection];

export const MessageType = {
  APPOINTMENT_MESSAGE: 'APPOINTMENT_MESSAGE',
  BROADCAST_MESSAGE: 'BROADCAST_MESSAGE',
  EXERCISE_ACTIVITY_MESSAGE: 'EXERCISE_ACTIVITY_MESSAGE',
  FOLLOWUP_HEALTH_REPORT_ACTIVITY_MESSAGE: 'FOLLOWUP_HEALTH_REPORT_ACTIVITY_MESSAGE',
  MESSAGE: 'MESSAGE',
  SUGGESTED_KICKOFF_APPOINTMENT_MESSAGE: 'SUGGESTED_KICKOFF_APPOINTMENT_MESSAGE',
  W1_HEALTH_REPORT_ACTIVITY_MESSAGE: 'W1_HEALTH_REPORT_ACTIVITY_MESSAGE',
  WEEKLY_HEALTH_REPORT_ACTIVITY_MESSAGE: 'WEEKLY_HEALTH_REPORT_ACTIVITY_MESSAGE',
} as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];

export const ProtocolWeekStatus = {
  ACTIVE: 'ACTIVE',
  COMPLETED: 'COMPLETED',
} as const;
export type ProtocolWeekStatus = (typeof ProtocolWeekStatus)[keyof typeof ProtocolWeekStatus];
