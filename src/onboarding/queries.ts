import { useQuery } from '@tanstack/react-query';
import { useId } from 'react';

import type { AppConfig } from '@/core/config/appConfig';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import type { User } from '@/core/user/user';
import { useUser } from '@/core/user/useUser';

import { getDropInCallStatus, type DropInCallState } from './dropInCall';

interface StatusOptions {
  enabled?: boolean;
  /** Keeps asking until there is no call any more. */
  follows?: boolean;
}

const followsEvery = 30_000;

/**
 * Whether a first call could be had right now, and how far the patient's own has come. Every caller gets an answer of its own, since an
 * earlier one may be about a former call. The answer stands unless the caller `follows` the call: an offer must not vanish while the
 * patient thinks it over.
 */
export function useDropInCallStatus({ enabled = true, follows = false }: StatusOptions = {}) {
  const { api } = useApi();
  const { id } = useUser();
  const { data, isFetched, error } = useQuery({
    queryKey: ['dropInCallStatus', id, useId()],
    queryFn: () => getDropInCallStatus(api, id),
    enabled,
    refetchInterval: ({ state }) => follows && state.data?.session !== null && followsEvery,
    refetchOnWindowFocus: follows && 'always',
    staleTime: Infinity,
    retry: false,
  });
  return { status: data, isKnown: isFetched, error };
}

interface DropInCall {
  dropInCallState?: DropInCallState;
  /** "init" as long as nothing is known. */
  showDropInCallCard: 'init' | 'show' | 'hide';
}

/** Whether Today shows a card about the first call that the patient has asked for. Decided once, when Today opens. */
export function useShowDropInCallCard(): DropInCall {
  const isOffered = Boolean(useAppConfig().onboarding.dropInCallEnabled);
  const isInIntroduction = useUser().state === 'in_introduction';
  const { status } = useDropInCallStatus({ enabled: isOffered && isInIntroduction });

  if (!isOffered) return { showDropInCallCard: 'init' };
  if (!isInIntroduction) return { showDropInCallCard: 'hide' };
  if (!status) return { showDropInCallCard: 'init' };
  const dropInCallState = status.session?.state;
  const isTold = dropInCallState !== undefined && dropInCallState !== 'completed';
  return { dropInCallState, showDropInCallCard: isTold ? 'show' : 'hide' };
}

/** The step of the onboarding that follows the health questions. */
export function getNextRoute({ market, onboarding }: AppConfig, { patient_profile }: User) {
  if (onboarding.dropInCallEnabled) return 'DropInCall';
  return market === 'US' && !patient_profile.therapist_id ? 'PhysioMatching' : 'PhysioIntro';
}
