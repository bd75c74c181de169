import type { Appointment } from '@/core/appointments/appointment';
import type { TranslationKey } from '@/localisation/textKeys';

const purposes: Record<Appointment['purpose'], TranslationKey> = {
  follow_up: 'TRANSLATION.MEETING.FOLLOW_UP',
  kick_off: 'TRANSLATION.MEETING.KICK_OFF',
  general: 'TRANSLATION.MEETING.GENERAL',
  discharge_call: 'TRANSLATION.MEETING.DISCHARGE_CALL',
};

export const getPurposeString = (purpose: Appointment['purpose']) => purposes[purpose];
