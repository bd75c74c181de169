import { placeholder } from '@/design-system/layout/placeholder';

declare module '@/core/navigation/routes' {
  interface RootScreens {
    Debug: { screen?: string; params?: object } | undefined;
  }
  interface TopScreens {
    DebugPatientInfoScreen: undefined;
  }
  interface SettingsScreens {
    DebugInfo: undefined;
  }
}

/** For developers and testers. */
export const developerRoutes = {
  DebugPatientInfoScreen: placeholder,
};

export const developerSettings = {
  DebugInfo: { ...placeholder, title: 'TRANSLATION.PROFILE.ITEMS.DEBUG_INFO' },
} as const;
