import { namedContext, useRequiredContext } from '@/core/root/contexts';

/** Closes the whole flow, whatever has been opened above it meanwhile. */
export const CloseFlowContext = namedContext<(() => void) | null>('CloseFlowContext', null);
export const useCloseFlow = () => useRequiredContext(CloseFlowContext);
