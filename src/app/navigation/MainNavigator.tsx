import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { MainRoutes } from '@/core/navigation/routes';
import { hasUserCompletedOnboarding } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import type { Options } from '@/design-system/layout/pageOptions';
import { OnboardingNavigator } from '@/onboarding/routes';

import { useCallMessages } from '../push/openedMessage';
import TopNavigator from './TopNavigator';

const Stack = createNativeStackNavigator<MainRoutes>();

/** Both hold stacks of their own, whose screens are what the analytics hear of. */
const options: Options = { headerShown: false, gestureEnabled: false, presentation: 'fullScreenModal', trackScreen: false };

/** The home of a patient who has signed up: first the onboarding, then the app. Chosen once, so that its last screens stay. */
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
