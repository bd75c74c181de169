import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { RootRoutes } from '@/core/navigation/routes';

/** Draws the dialog that a caller gives, above the screen it was opened from. */
export default function GenericDialogScreen({ route, navigation }: NativeStackScreenProps<RootRoutes, 'GenericDialog'>) {
  const Dialog = route.params.component;
  return <Dialog navigation={navigation} />;
}
