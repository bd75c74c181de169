import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useGetStorageValue, useSetStorageValue } from '@/core/storage/hooks';

/** Explains the screen once, at the first exercise of the first week: two seconds after it has come into view. */
export function useFirstExerciseHelp(isOfferedHere: boolean, open: () => void) {
  const isFocused = useIsFocused();
  const { data: given, isSuccess } = useGetStorageValue('FIRST_EXERCISE_HELP_GIVEN');
  const { mutate: setGiven } = useSetStorageValue('FIRST_EXERCISE_HELP_GIVEN');
  const isDue = isOfferedHere && isFocused && isSuccess && !given;

  const show = useEffectEvent(() => {
    setGiven(true);
    open();
  });

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(show, 2000);
    return () => clearTimeout(timer);
  }, [isDue]);
}
