import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useRef, useState, type SetStateAction } from 'react';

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
    keep: (entries: Entries) => {
      queryClient.removeQueries({ queryKey }); // the minutes count anew
      queryClient.setQueryData<Entries>(queryKey, entries);
    },
    forget: () => queryClient.removeQueries({ queryKey }),
  };
}

/**
 * `useState` for what a patient types or answers. It outlives its screen, which a tapped message, a link or a press on a tab may close,
 * and ends with the run of the app, so with every sign-out. Call `forget` once it has been sent, or thrown away on purpose; setting it
 * back to the start does the same.
 */
export function useKeptState<Entries>(form: string, start: Entries) {
  const client = useQueryClient();
  const [queryKey] = useState(['kept state', form]);
  const [first] = useState(start);
  const [entries, setEntries] = useState(() => client.getQueryData<Entries>(queryKey) ?? first);
  const latest = useRef(entries); // two changes may come before the next drawing
  const forget = useCallback(() => client.removeQueries({ queryKey }), [client, queryKey]);
  const enter = useCallback(
    (change: SetStateAction<Entries>) => {
      const next = change instanceof Function ? change(latest.current) : change;
      latest.current = next;
      setEntries(next);
      if (next === first) return forget();
      client.setQueryDefaults(['kept state'], { gcTime: Infinity });
      client.setQueryData<Entries>(queryKey, next);
    },
    [client, queryKey, first, forget],
  );
  return [entries, enter, forget] as const;
}
