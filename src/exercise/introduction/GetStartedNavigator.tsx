import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';

import { GetStartedContext } from './getStartedContext';
import { HowTreatmentWorks } from './HowTreatmentWorks';

const Stack = createNativeStackNavigator<{ HowTreatmentWorks: undefined }>();

/** The first activity of the plan: what the treatment is about. */
export default function GetStartedNavigator({ route }: NativeStackScreenProps<TopRoutes, 'GetStarted'>) {
  return (
    <GetStartedContext value={{ ...route.params, routeKey: route.key }}>
      <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_right' }}>
        <Stack.Screen name="HowTreatmentWorks" component={HowTreatmentWorks} />
      </Stack.Navigator>
    </GetStartedContext>
  );
}
