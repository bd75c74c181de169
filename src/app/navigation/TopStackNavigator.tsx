import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';

import { activitiesRoutes } from '@/activities/routes';
import { careTeamRoutes } from '@/care-team/routes';
import type { TopRoutes } from '@/core/navigation/routes';
import { coverageRoutes } from '@/coverage/routes';
import type { Options } from '@/design-system/layout/pageOptions';
import { developerRoutes } from '@/developer/routes';
import { exerciseRoutes } from '@/exercise/routes';
import { groupsRoutes } from '@/groups/routes';
import { healthReportsRoutes } from '@/health-reports/routes';
import { onboardingRoutes } from '@/onboarding/routes';
import { paymentsRoutes } from '@/payments/routes';
import { profileRoutes } from '@/profile/routes';
import { setting } from '@/platform/settings';
import { subscriptionsRoutes } from '@/subscriptions/routes';

import HomeBottomTabsNavigator from '../tabs/HomeBottomTabsNavigator';

const Stack = createNativeStackNavigator<TopRoutes>();

type Screen<N extends keyof TopRoutes> = FunctionComponent<NativeStackScreenProps<TopRoutes, N>>;

/**
 * Every screen of the signed-in app, as its feature lists it. None has the presentation "modal": iPhones draw such a screen
 * as a sheet, and all that is opened from it, so that no film could fill the display.
 */
const screens: {
  [N in Exclude<keyof TopRoutes, keyof typeof developerRoutes>]: {
    component: Screen<N>;
    options?: Options | ((props: NativeStackScreenProps<TopRoutes, N>) => Options);
  };
} = {
  Home: { component: HomeBottomTabsNavigator },
  ...activitiesRoutes,
  ...careTeamRoutes,
  ...coverageRoutes,
  ...exerciseRoutes,
  ...groupsRoutes,
  ...healthReportsRoutes,
  ...onboardingRoutes,
  ...paymentsRoutes,
  ...profileRoutes,
  ...subscriptionsRoutes,
};

/** The type above has checked each row against its route. What the rows have in common is enough to list them. */
const screensOf = (rows: object) =>
  (Object.entries(rows) as [keyof TopRoutes, { component: FunctionComponent; options?: Options }][]).map(([name, row]) => (
    <Stack.Screen key={name} name={name} {...row} />
  ));

export const TopStackNavigator = () => (
  <Stack.Navigator initialRouteName="Home" screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_bottom' }}>
    {screensOf(screens)}
    {setting('DEBUG_INFO') && screensOf(developerRoutes)}
  </Stack.Navigator>
);
