import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { HeaderTitle } from './HeaderTitle';
import { HeaderBackButton, HeaderCloseButton } from './NavigationHeaderButtons';

/** The header of a flow: back from its second screen on, and on every screen a way out. */
export const defaultStackScreenOptions =
  (onClose: () => void) =>
  ({ navigation }: { navigation: { goBack(): void; getState(): { index: number } } }): NativeStackNavigationOptions => ({
    // A page that has its heading below the header gives no title.
    headerTitle: ({ children }) => children !== '' && <HeaderTitle>{children}</HeaderTitle>,
    headerTitleAlign: 'center',
    headerBackVisible: false,
    headerShadowVisible: false,
    headerLeft: () => (navigation.getState().index > 0 ? <HeaderBackButton onPress={() => navigation.goBack()} /> : null),
    headerRight: () => <HeaderCloseButton onPress={onClose} />,
    animation: 'slide_from_right',
  });
