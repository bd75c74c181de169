import { useLayoutEffect, useState } from 'react';

import { held, useHeld } from '@/platform/held';

/** The card fields of all screens that are open, the newest last. */
const fields = held<readonly object[]>([]);

/** False while a newer card field lies above this one: only one may be mounted. */
export function useIsFrontCardField(): boolean {
  const [field] = useState(() => ({}));
  useLayoutEffect(() => {
    fields.set([...fields.get(), field]);
    return () => fields.set(fields.get().filter(other => other !== field));
  }, [field]);
  return useHeld(fields).at(-1) === field;
}
