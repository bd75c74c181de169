import type { Unsubscribe } from './types';

interface Listeners<T> {
  add(listener: (value: T) => void): Unsubscribe;
  tell(value: T): void;
  any(): boolean;
}

export function createListeners<T = void>(): Listeners<T> {
  // Each entry is an object of its own, so that the same function may subscribe twice and leave once.
  const entries = new Set<{ listener: (value: T) => void }>();
  return {
    add(listener) {
      const entry = { listener };
      entries.add(entry);
      return () => void entries.delete(entry);
    },
    tell: value => [...entries].forEach(({ listener }) => listener(value)),
    any: () => entries.size > 0,
  };
}
