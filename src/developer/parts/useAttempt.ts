import { AsyncError } from '@/core/errors';
import { useRootActions } from '@/core/root/actions';

/** Does what a developer has asked for. A failure is told, whatever it is, and the page stays usable. */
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
