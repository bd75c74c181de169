import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';

import { useAllTexts } from '../parts/useAllTexts';
import { BackendScreen } from './BackendScreen';
import { CatalogueScreen } from './CatalogueScreen';
import { ContentsScreen } from './ContentsScreen';
import type { DebugStack } from './debugStack';
import { FeatureFlagScreen } from './FeatureFlagScreen';
import { LocaleScreen } from './LocaleScreen';
import { MiscellaneousScreen } from './MiscellaneousScreen';
import { PerformanceScreen } from './PerformanceScreen';
import { QuickOnboardingScreen } from './QuickOnboardingScreen';

const Stack = createNativeStackNavigator<DebugStack>();

/** The developers' pages. They stand with and without a sign-in. */
export default function DebugNavigator() {
  const close = usePopOwnRoute();
  const hasTexts = useAllTexts();

  if (!hasTexts) return <ActivityIndicator size="large" style={{ flex: 1 }} />;
  return (
    <Stack.Navigator initialRouteName="Contents" screenOptions={defaultStackScreenOptions(close)}>
      <Stack.Screen name="Contents" component={ContentsScreen} />
      <Stack.Screen name="Miscellaneous" component={MiscellaneousScreen} />
      <Stack.Screen name="Backend" component={BackendScreen} />
      <Stack.Screen name="FeatureFlags" component={FeatureFlagScreen} options={{ title: 'Feature Flags' }} />
      <Stack.Screen name="QuickOnboarding" component={QuickOnboardingScreen} options={{ title: 'Quick Onboarding' }} />
      <Stack.Screen name="Performance" component={PerformanceScreen} />
      <Stack.Screen name="Locale" component={LocaleScreen} />
      <Stack.Screen name="Catalogue" component={CatalogueScreen} />
    </Stack.Navigator>
  );
}
