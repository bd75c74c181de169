import type { AppConfig } from '@/core/config/appConfig';
import type { User } from '@/core/user/user';

export interface DropInCall {
  dropInCallState?: 'claimed' | 'in_review' | 'canceled';
  showDropInCallCard: 'init' | 'show' | 'hide';
}

const none: DropInCall = { showDropInCallCard: 'hide' };

/** The first call that a patient can drop in to. Until such calls are there, nobody has one. */
export const useShowDropInCallCard = (): DropInCall => none;

/** The step of the onboarding that follows the health questions. */
export function getNextRoute({ market, onboarding }: AppConfig, { patient_profile }: User) {
  if (onboarding.dropInCallEnabled) return 'DropInCall';
  return market === 'US' && !patient_profile.therapist_id ? 'PhysioMatching' : 'PhysioIntro';
}
