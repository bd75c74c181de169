import type { RootState } from '@/core/root/state';
import type { Unsubscribe } from '@/platform/types';

import { initialState, reducer, type RootAction } from './reducer';

export interface RootStore {
  getState(): RootState;
  dispatch(action: RootAction): void;
  subscribe(listener: () => void): Unsubscribe;
}

/** Holds the root state outside of the components, so that a merge switches the language before anything is drawn with it. */
export function createRootStore(): RootStore {
  let state = initialState;
  const listeners = new Set<() => void>();
  return {
    getState: () => state,
    dispatch(action) {
      const next = reducer(state, action);
      if (next === state) return;
      state = next;
      listeners.forEach(listener => listener());
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
