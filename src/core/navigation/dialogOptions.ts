import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** A dialog stands above the screen from which it was opened; it draws its own card. */
export const TransparentModalScreenOptions: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'fade',
  headerShown: false,
  gestureEnabled: false,
};
