import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';

import { flowOptions } from '../common/flowOptions';
import { HealthReportContext } from '../healthReportContext';
import { WeeklyHealthReportScreen } from './WeeklyHealthReportScreen';

const Stack = createNativeStackNavigator<{ WeeklyHealthReport: undefined }>();

/** The week's pain, and a line to the physiotherapist. */
export default function WeeklyHealthNavigator({ route }: NativeStackScreenProps<TopRoutes, 'WeeklyHealth'>) {
  return (
    <HealthReportContext value={{ ...route.params, routeKey: route.key }}>
      <Stack.Navigator screenOptions={flowOptions}>
        <Stack.Screen name="WeeklyHealthReport" component={WeeklyHealthReportScreen} />
      </Stack.Navigator>
    </HealthReportContext>
  );
}
