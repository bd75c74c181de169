import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

/** The card fields of all screens that are open, the newest last. */
let fields: readonly object[] = [];
const listeners = new Set<() => void>();

function change(next: readonly object[]) {
  fields = next;
  listeners.forEach(listener => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Only one card can be typed at a time: whether it is this field's turn, or a newer one lies above it. */
export function useIsFrontCardField(): boolean {
  const [field] = useState(() => ({}));
  useLayoutEffect(() => {
    change([...fields, field]);
    return () => change(fields.filter(other => other !== field));
  }, [field]);
  const isFront = () => fields.at(-1) === field;
  return useSyncExternalStore(subscribe, isFront, isFront);
}
