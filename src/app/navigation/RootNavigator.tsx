import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useContext } from 'react';

import { useAppState } from '@/core/device/useAppState';
import { TransparentModalScreenOptions } from '@/core/navigation/dialogOptions';
import type { RootRoutes } from '@/core/navigation/routes';
import { RootActionsContext } from '@/core/root/actions';
import { UserContext } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import type { Options } from '@/design-system/layout/pageOptions';
import { DebugNavigator } from '@/developer/routes';
import { loginRoutes } from '@/login/routes';
import { setting } from '@/platform/settings';
import { signupRoutes } from '@/signup/routes';

import { getAccessibilityUpdatedSettings } from '../accessibilitySettings';
import { OverlayLayer } from '../overlay/OverlayLayer';
import { getInitialRootRoute, useRootActionsProvider, type RootNavigation } from '../rootActions';
import ErrorModal from '../screens/ErrorModal'; // part of this file's code: it may have to say that no code can be fetched

const Stack = createNativeStackNavigator<RootRoutes>();

const MainNavigator = lazyScreen(() => import('./MainNavigator'));
const WebViewScreen = lazyScreen(() => import('@/design-system/web/WebViewScreen'));

/** Draws the dialog that a caller gives, above the screen it was opened from. */
function GenericDialogScreen({ route, navigation }: NativeStackScreenProps<RootRoutes, 'GenericDialog'>) {
  const Dialog = route.params.component;
  return <Dialog navigation={navigation} />;
}

/** No screens of their own in the analytics: they only hold stacks, whose screens are counted. */
const untracked: Options = { trackScreen: false };

async function trackAccessibilitySettings() {
  const changed = await getAccessibilityUpdatedSettings();
  if (changed) analytics.track(AnalyticEvents.SETTINGS.ACCESSIBILTY_SETTINGS, changed);
}

/** The top of all screens. The first route is chosen once; later moves between sign-in and the app reset it. */
export function RootNavigator() {
  const rootActions = useRootActionsProvider(useNavigation<RootNavigation>());
  const user = useContext(UserContext);

  useAppState(isActive => {
    if (isActive) trackAccessibilitySettings().catch(() => {}); // a measurement, nothing that the patient misses
  }, true);

  return (
    <RootActionsContext value={rootActions}>
      <Stack.Navigator
        initialRouteName={getInitialRootRoute(user)}
        screenOptions={{ headerShown: false, gestureEnabled: false, presentation: 'fullScreenModal' }}
      >
        <Stack.Screen name="Main" component={MainNavigator} options={untracked} />
        <Stack.Screen name="Login" component={loginRoutes.Login} />
        <Stack.Screen name="Signup" component={signupRoutes.Signup} options={untracked} />
        <Stack.Screen name="WebView" component={WebViewScreen} />
        {setting('DEBUG_INFO') && <Stack.Screen name="Debug" component={DebugNavigator} />}
        <Stack.Screen name="MarketSelection" component={loginRoutes.MarketSelection} />
        <Stack.Screen name="LocaleSelection" component={loginRoutes.LocaleSelection} />
        {/* One at a time: a later failure takes the place of the first. */}
        <Stack.Screen name="Error" getId={() => 'Error'} component={ErrorModal} options={TransparentModalScreenOptions} />
        <Stack.Screen name="GenericDialog" component={GenericDialogScreen} options={TransparentModalScreenOptions} />
        <Stack.Screen name="Logout" component={loginRoutes.Logout} options={TransparentModalScreenOptions} />
      </Stack.Navigator>
      <OverlayLayer />
    </RootActionsContext>
  );
}
