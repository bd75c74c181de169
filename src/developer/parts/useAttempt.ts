import { AsyncError } from '@/core/errors';
import { useRootActions } from '@/core/root/actions';

/** Runs an action of a developer. Every failure is shown in a dialog, and the page stays usable. */
export function useAttempt() {
  const { escalateError } = useRootActions();
  return async (act: () => unknown) => {
    try {
      await act();
    } catch (error) {
      escalateError(error instanceof AsyncError ? error : new AsyncError('DeveloperToolError', String(error), error, false));
    }
  };
}
