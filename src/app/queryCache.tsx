import { focusManager, QueryCache, QueryClient, QueryClientProvider, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { AsyncError, WrappedError } from '@/core/errors';
import type { RootActions } from '@/core/root/actions';
import { TimeoutError, UnauthorizedError, UpgradeRequiredError } from '@/core/server/errors';
import { reportError } from '@/core/telemetry/trace';

export class QueryCacheError extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('QueryCacheError', message, cause);
  }
}

/** The server no longer accepts this sign-in, or this version of the app: the whole app has to react, and trying again is no use. */
const concernsWholeApp = (error: unknown) => error instanceof UnauthorizedError || error instanceof UpgradeRequiredError;

const createQueryClient = () =>
  new QueryClient({
    queryCache: new QueryCache({
      onError(error, query) {
        if (concernsWholeApp(error)) return;
        const message = `Caught in global listener for query: ${query.queryHash}`;
        reportError(new QueryCacheError(message, error), error instanceof AsyncError ? 'warn' : 'error');
      },
    }),
    // The usual mode would wait silently for a connection: a button pressed offline would stay busy for ever.
    defaultOptions: {
      // Once there is a connection again, only what has failed is fetched again.
      queries: {
        networkMode: 'always',
        refetchOnReconnect: ({ state }) => state.status === 'error',
        // A timeout has already taken half a minute: one more try, then the patient gets a way on.
        retry: (failures, error) => failures < (error instanceof TimeoutError ? 1 : 3) && !concernsWholeApp(error),
      },
      mutations: { networkMode: 'always' },
    },
  });

let areResting = false;
focusManager.setEventListener(setFocused => {
  const subscription = AppState.addEventListener('change', state => setFocused(state === 'active' && !areResting));
  return () => subscription.remove();
});

/** Stops all regular fetching until the returned function is called. */
export function restQueries() {
  const rest = (resting: boolean) => {
    areResting = resting;
    focusManager.setFocused(!resting);
  };
  rest(true);
  return () => rest(false);
}

/** One cache for the life of the app: it outlives every root status and signing in. */
export function QueryCacheProvider({ children }: { children: ReactNode }) {
  const [client] = useState(createQueryClient);
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}

/** Tells the patient of a lost sign-in and of a needed update, whichever query meets them. */
export function useEscalatedQueries(escalateError: RootActions['escalateError']) {
  const client = useQueryClient();
  useEffect(
    () =>
      client.getQueryCache().subscribe(event => {
        if (event.type !== 'updated' || event.action.type !== 'error') return;
        if (concernsWholeApp(event.action.error)) escalateError(event.action.error);
      }),
    [client, escalateError],
  );
}
