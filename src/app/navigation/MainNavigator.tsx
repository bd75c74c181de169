import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { MainRoutes } from '@/core/navigation/routes';
import { hasUserCompletedOnboarding } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import type { Options } from '@/design-system/layout/pageOptions';
import { OnboardingNavigator } from '@/onboarding/routes';

import { useCallMessages } from '../push/openedMessage';
import TopNavigator from './TopNavigator';

const Stack = createNativeStackNavigator<MainRoutes>();

/** Neither counts as a screen in the analytics: both only hold stacks, whose screens do. */
const options: Options = { headerShown: false, gestureEnabled: false, presentation: 'fullScreenModal', trackScreen: false };

/**
 * What a patient has after signing up: first the onboarding, then the app. The first route is chosen once: the onboarding's last screens
 * must stay although the record already calls it completed.
 */
export default function MainNavigator() {
  const user = useUser();
  useCallMessages();
  return (
    <Stack.Navigator initialRouteName={hasUserCompletedOnboarding(user) ? 'Top' : 'Onboarding'} screenOptions={options}>
      <Stack.Screen name="Onboarding" component={OnboardingNavigator} options={{ presentation: 'card', animation: 'slide_from_right' }} />
      <Stack.Screen name="Top" component={TopNavigator} />
    </Stack.Navigator>
  );
}
