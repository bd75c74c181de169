import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

interface Refetched {
  refetch(options: { cancelRefetch: boolean }): unknown;
}

/** Looks for news each time the patient comes back to the screen; what stands stays until they are here. */
export function useRefetchOnFocus(...queries: Refetched[]): void {
  const navigation = useNavigation();
  const refetch = useEffectEvent(() => queries.forEach(query => void query.refetch({ cancelRefetch: false })));
  useEffect(() => navigation.addListener('focus', () => refetch()), [navigation]);
}
