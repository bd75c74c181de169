import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onHardwareBack } from '@/platform/hardwareBack';

/** While the screen has focus, the phone's back button does nothing. */
export function useDisabledAndroidBackButton(): void {
  useFocusEffect(useCallback(() => onHardwareBack(() => true), []));
}
