import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { MainRoutes } from '@/core/navigation/routes';
import { hasUserCompletedOnboarding } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { OnboardingNavigator } from '@/onboarding/routes';

import { useCallMessages } from '../push/openedMessage';
import TopNavigator from './TopNavigator';

const Stack = createNativeStackNavigator<MainRoutes>();

/** The home of a patient who has signed up: first the onboarding, then the app. Chosen once, so that its last screens stay. */
export default function MainNavigator() {
  const user = useUser();
  useCallMessages();
  return (
    <Stack.Navigator
      initialRouteName={hasUserCompletedOnboarding(user) ? 'Top' : 'Onboarding'}
      screenOptions={{ headerShown: false, gestureEnabled: false, presentation: 'fullScreenModal' }}
    >
      <Stack.Screen name="Onboarding" component={OnboardingNavigator} options={{ presentation: 'card', animation: 'slide_from_right' }} />
      <Stack.Screen name="Top" component={TopNavigator} />
    </Stack.Navigator>
  );
}
