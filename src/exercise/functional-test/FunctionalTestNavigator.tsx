import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import type { Options } from '@/design-system/layout/pageOptions';

import { FunctionalTestContext, type FunctionalTestStack } from './functionalTestContext';
import { FunctionalTestFollowUp } from './FunctionalTestFollowUp';
import { FunctionalTestIntro } from './FunctionalTestIntro';
import { FunctionalTestTimer } from './FunctionalTestTimer';

const Stack = createNativeStackNavigator<FunctionalTestStack>();

const untracked: Options = { trackScreen: false };

/** How often a movement succeeds within 30 seconds: its film, the countdown, and the count. */
export default function FunctionalTestNavigator({ route }: NativeStackScreenProps<TopRoutes, 'FunctionalTest'>) {
  return (
    <FunctionalTestContext value={{ ...route.params, routeKey: route.key }}>
      <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_right' }}>
        <Stack.Screen name="FunctionalTestIntro" component={FunctionalTestIntro} />
        <Stack.Screen name="FunctionalTestFollowUp" component={FunctionalTestFollowUp} options={untracked} />
        <Stack.Screen name="FunctionalTestTimer" component={FunctionalTestTimer} options={untracked} />
      </Stack.Navigator>
    </FunctionalTestContext>
  );
}
