import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useRootActions } from '@/core/root/actions';

/** Applies the country or language that the patient presses, and goes back. When that fails, they can press again. */
export function useChoice<Choice>(apply: (choice: Choice) => Promise<void>) {
  const navigation = useNavigation();
  const { escalateError } = useRootActions();
  const [disabled, setDisabled] = useState(false);

  async function choose(choice: Choice) {
    setDisabled(true);
    try {
      await apply(choice);
      navigation.goBack();
    } catch (error) {
      escalateError(error);
      setDisabled(false);
    }
  }
  return { disabled, choose };
}
