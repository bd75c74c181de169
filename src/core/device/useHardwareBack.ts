import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onHardwareBack } from '@/platform/hardwareBack';

/** While the screen has focus, the back button of the phone or the browser asks the handler first. True means that it has acted. */
export function useHardwareBack(handler: (() => boolean) | undefined): void {
  useFocusEffect(useCallback(() => handler && onHardwareBack(handler), [handler]));
}
