import type { MessageOf } from '../message';
import { Notice } from './Notice';

/** Somebody else looks after the patient from now on, for good or for a while. */
export function ChangeTherapistMessage({ message }: { message: MessageOf<'patient_assignment_change'> }) {
  const { assignment_role, change } = message.message_data;
  if (assignment_role !== 'substitute_therapist') return <Notice translate="TRANSLATION.THERAPIST_CHANGE_BADGE" />;
  return <Notice translate={change === 'assignment_started' ? 'TRANSLATION.SUBSTITUTE_ASSIGNED' : 'TRANSLATION.SUBSTITUTE_REMOVED'} />;
}
