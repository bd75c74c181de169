import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

interface Refetched {
  refetch(options: { cancelRefetch: boolean }): unknown;
}

/** Fetches again each time the patient comes back to the screen. What it shows stays until the answers are here. */
export function useRefetchOnFocus(...queries: Refetched[]): void {
  const navigation = useNavigation();
  const refetch = useEffectEvent(() => queries.forEach(query => void query.refetch({ cancelRefetch: false })));
  useEffect(() => navigation.addListener('focus', () => refetch()), [navigation]);
}
