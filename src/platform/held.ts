import { useSyncExternalStore } from 'react';

import { createListeners } from './listeners';
import type { Unsubscribe } from './types';

/** A value outside the component tree which components can follow. */
export interface Held<T> {
  get(): T;
  set(value: T): void;
  subscribe(listener: () => void): Unsubscribe;
}

export function held<T>(initial: T): Held<T> {
  const listeners = createListeners();
  let value = initial;
  return {
    get: () => value,
    set(next) {
      value = next;
      listeners.tell();
    },
    subscribe: listeners.add,
  };
}

export const useHeld = <T>(source: Held<T>): T => useSyncExternalStore(source.subscribe, source.get, source.get);
