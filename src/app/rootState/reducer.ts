import type { RootState } from '@/core/root/state';
import { Status } from '@/core/root/status';
import { updateTimeLocale } from '@/localisation/timeLocale';
import { updateTranslationLocale } from '@/localisation/translate';

type MergeableState = Partial<Omit<RootState, 'status'>>;

export type RootAction =
  | { type: 'setFatalError' }
  | { type: 'setForceUpdate' }
  | { type: 'setReset' }
  | { type: 'setLoading' }
  | { type: 'setTransientLoadError' }
  | { type: 'setRefreshing' }
  | { type: 'setAuthenticationLost' }
  | ({ type: 'mergeState' } & MergeableState);

/** Nothing but a restart leads on from these. */
export const awaitsRestart = ({ status }: RootState) =>
  status === Status.FATAL_ERROR || status === Status.AUTHENTICATION_LOST || status === Status.RESET;

export const initialState: RootState = { status: Status.NONE };

const isReady = ({ remoteConfig, appConfig, user, networkConfig }: RootState) =>
  remoteConfig !== undefined && appConfig !== undefined && user !== undefined && networkConfig !== undefined;

function merge(state: RootState, fields: MergeableState): RootState {
  const merged: RootState = { ...state, ...fields };
  if (fields.appConfig?.locale) {
    updateTranslationLocale(fields.appConfig.locale);
    updateTimeLocale(fields.appConfig.locale);
  }
  // Only a new status page ends FORCE_UPDATE: it is read after the server has accepted this version.
  if (awaitsRestart(state) || (state.status === Status.FORCE_UPDATE && !('statusPageData' in fields))) return merged;
  if (merged.statusPageData?.status === 'under_maintenance') return { ...merged, status: Status.UNDER_MAINTENANCE };
  return isReady(merged) ? { ...merged, status: Status.NORMAL } : merged;
}

export function reducer(state: RootState, action: RootAction): RootState {
  if (awaitsRestart(state) && action.type !== 'mergeState' && action.type !== 'setFatalError') return state; // a restart may fail
  switch (action.type) {
    case 'setFatalError':
      return { ...state, status: Status.FATAL_ERROR };
    case 'setForceUpdate':
      return { ...state, status: Status.FORCE_UPDATE };
    case 'setReset':
      return { ...state, status: Status.RESET };
    case 'setLoading':
      return state.status < Status.NORMAL ? { ...state, status: Status.LOADING } : state;
    case 'setTransientLoadError':
      return { ...state, status: Status.TRANSIENT_LOAD_ERROR };
    case 'setRefreshing':
      return state.status === Status.NORMAL ? { ...state, status: Status.REFRESHING } : state;
    case 'setAuthenticationLost':
      return { ...state, status: Status.AUTHENTICATION_LOST };
    case 'mergeState': {
      const { type: _type, ...fields } = action;
      return merge(state, fields);
    }
  }
}
