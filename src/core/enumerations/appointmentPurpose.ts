export const AppointmentPurpose = {
  FOLLOW_UP: 'FOLLOW_UP',
  GENERAL: 'GENERAL',
  KICK_OFF: 'KICK_OFF',
} as const;
export type AppointmentPurpose = (typeof AppointmentPurpose)[keyof typeof AppointmentPurpose];
