import { useEffect, useState } from 'react';

import { network } from '@/platform/network';

/** Whether the service cannot be reached. Counts as online until the first answer. */
export function useIsOffline(): boolean {
  const [offline, setOffline] = useState(false);

  useEffect(() => {
    let heard = false; // a change is newer than the answer to the first question
    const unsubscribe = network.subscribe(reachable => {
      heard = true;
      setOffline(!reachable);
    });
    void network.reachable().then(reachable => {
      if (!heard) setOffline(!reachable);
    });
    return () => {
      heard = true;
      unsubscribe();
    };
  }, []);

  return offline;
}
