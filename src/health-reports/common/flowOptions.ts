import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import type { ScreenTracking } from '@/core/navigation/trackScreen';

/** A swipe would lose the answers without a question. */
export const flowOptions: NativeStackNavigationOptions = { headerShown: false, gestureEnabled: false, animation: 'slide_from_right' };
export const untracked: NativeStackNavigationOptions & ScreenTracking = { trackScreen: false };
