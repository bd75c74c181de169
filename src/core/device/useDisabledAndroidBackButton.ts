import { useHardwareBack } from './useHardwareBack';

const stay = () => true;

/** While the screen that uses it has focus, the phone's back button does nothing. */
export const useDisabledAndroidBackButton = (): void => useHardwareBack(stay);
