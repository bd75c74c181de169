import { focusManager, QueryCache, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useState, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { WrappedError } from '@/core/errors';
import { reportError } from '@/core/telemetry/trace';

export class QueryCacheError extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('QueryCacheError', message, cause);
  }
}

const createQueryClient = () =>
  new QueryClient({
    queryCache: new QueryCache({
      onError: (error, query) => reportError(new QueryCacheError(`Caught in global listener for query: ${query.queryHash}`, error)),
    }),
    // Else a button pressed offline would stay busy for ever and say nothing.
    defaultOptions: {
      // What failed for want of a connection comes once there is one.
      queries: { networkMode: 'always', refetchOnReconnect: ({ state }) => state.status === 'error' },
      mutations: { networkMode: 'always' },
    },
  });

focusManager.setEventListener(setFocused => {
  const subscription = AppState.addEventListener('change', state => setFocused(state === 'active'));
  return () => subscription.remove();
});

/** One cache for the life of the app: it outlives every root status and signing in. */
export function QueryCacheProvider({ children }: { children: ReactNode }) {
  const [client] = useState(createQueryClient);
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}
