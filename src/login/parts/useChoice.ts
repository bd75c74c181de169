import { useState } from 'react';

import { useRootActions } from '@/core/root/actions';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';

/** Applies the country or language that the patient presses, and closes the list. When that fails, they can press again. */
export function useChoice<Choice>(apply: (choice: Choice) => Promise<void>) {
  const close = usePopOwnRoute();
  const { escalateError } = useRootActions();
  const [disabled, setDisabled] = useState(false);

  async function choose(choice: Choice) {
    setDisabled(true);
    try {
      await apply(choice);
      close();
    } catch (error) {
      escalateError(error);
      setDisabled(false);
    }
  }
  return { disabled, choose };
}
