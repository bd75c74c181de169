import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { TextInput } from 'react-native';

/** Focuses a question's first field whenever the patient comes to the question. Returns the field's `ref`. */
export function useFieldOnArrival() {
  const field = useRef<TextInput>(null);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => field.current?.focus(), 1); // after the screen itself has been focused
      return () => clearTimeout(timer);
    }, []),
  );
  return field;
}
