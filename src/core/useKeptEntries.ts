import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

/**
 * What was entered before signing in when somebody left the form half-way, perhaps by a slip of the finger, for when they open it again.
 * Others may use the device next: it is held in memory for a few minutes only. Signed-in patients have `useKeptState`.
 */
export function useKeptEntries<Entries>(form: string) {
  const queryClient = useQueryClient();
  const queryKey = ['kept entries', form];
  const [kept] = useState(() => queryClient.getQueryData<Entries>(queryKey));
  return {
    kept,
    keep: (entries: Entries) => {
      queryClient.removeQueries({ queryKey }); // the minutes count anew
      queryClient.setQueryData<Entries>(queryKey, entries);
    },
  };
}
