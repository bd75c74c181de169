import { useLayoutEffect, useState } from 'react';

import { held, useHeld } from '@/platform/held';

/** The card fields of all screens that are open, the newest last. */
const fields = held<readonly object[]>([]);

/** Only one card can be typed at a time: whether it is this field's turn, or a newer one lies above it. */
export function useIsFrontCardField(): boolean {
  const [field] = useState(() => ({}));
  useLayoutEffect(() => {
    fields.set([...fields.get(), field]);
    return () => fields.set(fields.get().filter(other => other !== field));
  }, [field]);
  return useHeld(fields).at(-1) === field;
}
