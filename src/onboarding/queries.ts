import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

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
 * Whether a first call could be had right now, and how far the patient's own has come. Each screen asks for itself as it opens, and
 * what it has read stands until it `follows` the call: an offer must not vanish while the patient thinks it over.
 */
export function useDropInCallStatus({ enabled = true, follows = false }: StatusOptions = {}) {
  const { api } = useApi();
  const { id } = useUser();
  const [openedAt] = useState(Date.now);
  const { data, dataUpdatedAt, isFetchedAfterMount, error } = useQuery({
    queryKey: ['dropInCallStatus', id],
    queryFn: () => getDropInCallStatus(api, id),
    enabled,
    refetchInterval: ({ state }) => follows && state.data?.session !== null && followsEvery,
    refetchOnWindowFocus: follows && 'always',
    refetchOnMount: 'always',
    staleTime: Infinity,
    retry: false,
  });
  // What an earlier screen has read is of an earlier call, or of none yet.
  return { status: dataUpdatedAt >= openedAt ? data : undefined, isKnown: isFetchedAfterMount, error };
}

interface DropInCall {
  dropInCallState?: DropInCallState;
  /** "init" as long as nothing is known. */
  showDropInCallCard: 'init' | 'show' | 'hide';
}

/** Whether Today tells of a first call that the patient has dropped in to. Decided once, when Today opens. */
export function useShowDropInCallCard(): DropInCall {
  const isOffered = Boolean(useAppConfig().onboarding.dropInCallEnabled);
  const isInIntroduction = useUser().state === 'in_introduction';
  const { status } = useDropInCallStatus({ enabled: isOffered && isInIntroduction });
  const [first, setFirst] = useState(status);
  if (status && !first) setFirst(status);

  if (!isOffered) return { showDropInCallCard: 'init' };
  if (!isInIntroduction) return { showDropInCallCard: 'hide' };
  if (!first) return { showDropInCallCard: 'init' };
  const dropInCallState = first.session?.state;
  const isTold = dropInCallState !== undefined && dropInCallState !== 'completed';
  return { dropInCallState, showDropInCallCard: isTold ? 'show' : 'hide' };
}

/** The step of the onboarding that follows the health questions. */
export function getNextRoute({ market, onboarding }: AppConfig, { patient_profile }: User) {
  if (onboarding.dropInCallEnabled) return 'DropInCall';
  return market === 'US' && !patient_profile.therapist_id ? 'PhysioMatching' : 'PhysioIntro';
}
