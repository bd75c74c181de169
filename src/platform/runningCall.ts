import { held } from './held';

/** Leaves the call that a vendor holds on this phone; null while there is none. */
export const runningCall = held<(() => void) | null>(null);
