import type { OnHardwareBack } from './types';

/** A browser has no such button. */
export const onHardwareBack: OnHardwareBack = () => () => {};
