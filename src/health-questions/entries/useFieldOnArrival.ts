import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { TextInput } from 'react-native';

/** For the `ref` of a question's first field: each time that the patient comes to the question, it is ready to type in. */
export function useFieldOnArrival() {
  const field = useRef<TextInput>(null);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => field.current?.focus(), 1); // the screen itself has had the focus by then
      return () => clearTimeout(timer);
    }, []),
  );
  return field;
}
