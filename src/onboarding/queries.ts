import { useQuery } from '@tanstack/react-query';

import type { AppConfig } from '@/core/config/appConfig';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import type { User } from '@/core/user/user';
import { useUser } from '@/core/user/useUser';

import { getDropInCallStatus, type DropInCallState } from './dropInCall';

interface DropInCall {
  dropInCallState?: DropInCallState;
  /** "init" as long as nothing is known. */
  showDropInCallCard: 'init' | 'show' | 'hide';
}

/** Whether Today tells of a first call that the patient has dropped in to. Decided once, when Today opens. */
export function useShowDropInCallCard(): DropInCall {
  const { api } = useApi();
  const { id, state } = useUser();
  const isOffered = Boolean(useAppConfig().onboarding.dropInCallEnabled);
  const isInIntroduction = state === 'in_introduction';
  const { data } = useQuery({
    queryKey: ['dropInCallCard', id],
    queryFn: () => getDropInCallStatus(api, id),
    enabled: isOffered && isInIntroduction,
    staleTime: Infinity,
    gcTime: 0,
    retry: false,
  });

  if (!isOffered) return { showDropInCallCard: 'init' };
  if (!isInIntroduction) return { showDropInCallCard: 'hide' };
  if (!data) return { showDropInCallCard: 'init' };
  const dropInCallState = data.session?.state;
  const isTold = dropInCallState !== undefined && dropInCallState !== 'completed';
  return { dropInCallState, showDropInCallCard: isTold ? 'show' : 'hide' };
}

const pollsEvery = 30_000;

/** With `enabled` it follows the call until there is none any more. */
export function usePollDropInCallStatus(enabled = false) {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({
    queryKey: ['dropInCallStatus', id],
    queryFn: () => getDropInCallStatus(api, id),
    enabled,
    refetchInterval: ({ state }) => (state.data?.session === null ? false : pollsEvery),
    gcTime: 0, // an earlier call must not pass for this one
  });
}

/** The step of the onboarding that follows the health questions. */
export function getNextRoute({ market, onboarding }: AppConfig, { patient_profile }: User) {
  if (onboarding.dropInCallEnabled) return 'DropInCall';
  return market === 'US' && !patient_profile.therapist_id ? 'PhysioMatching' : 'PhysioIntro';
}
