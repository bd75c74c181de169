import type { NavigatorScreenParams } from '@react-navigation/native';

import { lazyScreen } from '@/design-system/layout/lazyScreen';

import type { DebugStack } from './stack/debugStack';

export { DebugBar, TodayTools, TSSkipHealthQuestionnaire } from './switchedOn';

declare module '@/core/navigation/routes' {
  interface RootScreens {
    Debug: NavigatorScreenParams<DebugStack> | undefined;
  }
  interface TopScreens {
    DebugPatientInfoScreen: undefined;
  }
  interface SettingsScreens {
    DebugInfo: undefined;
  }
}

const isForPatients = false;

/*
 * For developers and testers. A build for patients has an empty module in place of this one: read what comes from here while drawing,
 * and only where the setting DEBUG_INFO is there.
 */
export const DebugNavigator = lazyScreen(() => import('./stack/DebugNavigator'), { isForPatients });

export const developerRoutes = {
  DebugPatientInfoScreen: { component: lazyScreen(() => import('./today/DebugPatientInfoScreen'), { isForPatients }) },
};

export const developerSettings = {
  DebugInfo: {
    component: lazyScreen(() => import('./info/DebugInfoScreen'), { isForPatients }),
    title: 'TRANSLATION.PROFILE.ITEMS.DEBUG_INFO',
  },
} as const;
