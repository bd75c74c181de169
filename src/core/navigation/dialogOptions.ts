import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { Colors } from '@/design-system/tokens/colors';

/** A dialog stands above the screen from which it was opened; it draws its own card. */
export const TransparentModalScreenOptions: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'fade',
  headerShown: false,
  gestureEnabled: false,
  // Dims what lies below: a white card on a white page would have no edge.
  contentStyle: { backgroundColor: `${Colors.overlayBackground}40` },
};
