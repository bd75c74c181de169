import type { RootState } from '@/core/root/state';
import { held } from '@/platform/held';
import type { Unsubscribe } from '@/platform/types';

import { initialState, reducer, type RootAction } from './reducer';

export interface RootStore {
  getState(): RootState;
  dispatch(action: RootAction): void;
  subscribe(listener: () => void): Unsubscribe;
}

/** Holds the root state outside of the components, so that a merge switches the language before anything is drawn with it. */
export function createRootStore(): RootStore {
  const state = held(initialState);
  return {
    getState: state.get,
    dispatch(action) {
      const next = reducer(state.get(), action);
      if (next !== state.get()) state.set(next);
    },
    subscribe: state.subscribe,
  };
}
