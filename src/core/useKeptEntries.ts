import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

/**
 * What a patient had entered when they left a form half-way, perhaps by a slip of the finger, for when they open it again. It is held
 * in memory for a few minutes only.
 */
export function useKeptEntries<Entries>(form: string) {
  const queryClient = useQueryClient();
  const queryKey = ['kept entries', form];
  const [kept] = useState(() => queryClient.getQueryData<Entries>(queryKey));
  return {
    kept,
    keep: (entries: Entries) => void queryClient.setQueryData<Entries>(queryKey, entries),
    forget: () => queryClient.removeQueries({ queryKey }),
  };
}
