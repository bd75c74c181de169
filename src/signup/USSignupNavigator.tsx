import { createNativeStackNavigator, type NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { Shadows } from '@/design-system/tokens/shadows';

import { AccountCreationScreen } from './AccountCreationScreen';
import type { USSignupStack } from './signupStacks';
import { UnsupportedZipCodeScreen } from './UnsupportedZipCodeScreen';
import { useCloseSignup } from './useCloseSignup';

const Stack = createNativeStackNavigator<USSignupStack>();

function Header({ navigation, route }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const close = useCloseSignup();
  const isFirst = route.name === 'AccountCreation';
  return (
    <NavigationBar
      translateTitle="TRANSLATION.ONBOARDING.CREATE_ACCOUNT.NAVIGATION.TITLE"
      leftButton={isFirst ? undefined : { icon: 'back', onPress: () => navigation.goBack() }}
      rightButton={{ icon: 'close', onPress: close }}
      style={[Shadows.titleBar, { paddingTop: top }]}
    />
  );
}

/** The US asks for everything on one page. */
export const USSignupNavigator = () => (
  <>
    <TransparentStatusBar />
    <Stack.Navigator screenOptions={{ header: props => <Header {...props} />, animation: 'slide_from_right' }}>
      <Stack.Screen name="AccountCreation" component={AccountCreationScreen} />
      <Stack.Screen name="UnsupportedZipCode" component={UnsupportedZipCodeScreen} />
    </Stack.Navigator>
  </>
);
