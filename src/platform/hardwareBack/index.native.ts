import { BackHandler } from 'react-native';

import type { HardwareBackSteps, OnHardwareBack } from './types';

export const onHardwareBack: OnHardwareBack = handler => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

/** The navigator listens to the phone's button itself. */
export const hardwareBackSteps: HardwareBackSteps = { lead() {}, moved() {} };
