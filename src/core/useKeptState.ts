import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useRef, useState, type SetStateAction } from 'react';

import { forgetUnanswered } from './server/sendOnce';

/**
 * `useState` for what a signed-in patient types or answers. It outlives its screen, which a tapped message, a link or a press on a tab
 * may close, and ends with the run of the app, so with every sign-out. `form` names what the entries are about, such as one activity.
 * Call `forget` once they have been sent, or thrown away on purpose: the screen still shows them, and the next one starts anew.
 */
export function useKeptState<Entries>(form: string, start: Entries) {
  const client = useQueryClient();
  const [queryKey] = useState(['kept state', form]);
  const [entries, setEntries] = useState(() => {
    const kept = client.getQueryData<{ entries: Entries }>(queryKey);
    return kept ? kept.entries : start;
  });
  const latest = useRef(entries); // two changes may come before the next drawing
  const entered = useRef<object>(undefined);

  const enter = useCallback(
    (change: SetStateAction<Entries>) => {
      const former = latest.current;
      latest.current = change instanceof Function ? change(former) : change;
      setEntries(latest.current);
      client.setQueryDefaults(['kept state'], { gcTime: Infinity });
      entered.current = client.setQueryData<object>(queryKey, { entries: latest.current });
      if (latest.current !== former) forgetUnanswered(client, form); // iPhones also report a text that has not changed
    },
    [client, queryKey, form],
  );
  const forget = useCallback(() => {
    // Not if the patient has opened the same form again and changed it while this one was still being sent: that is kept.
    if (!entered.current || entered.current === client.getQueryData(queryKey)) client.removeQueries({ queryKey });
  }, [client, queryKey]);
  return [entries, enter, forget] as const;
}
