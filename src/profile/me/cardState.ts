import type { UseQueryResult } from '@tanstack/react-query';

export interface CardState {
  loading: boolean;
  /** Given when data that the card needs never came. */
  onRetry?: () => Promise<unknown>;
}

/** The state of a card that needs all of these queries. A failed refresh does not change it. */
export function cardState(...queries: Pick<UseQueryResult, 'isPending' | 'isLoadingError' | 'refetch'>[]): CardState {
  const failed = queries.filter(({ isLoadingError }) => isLoadingError);
  return {
    loading: queries.some(({ isPending }) => isPending),
    ...(failed.length > 0 && { onRetry: () => Promise.all(failed.map(({ refetch }) => refetch())) }),
  };
}
