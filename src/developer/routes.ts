import { placeholder } from '@/design-system/layout/placeholder';

declare module '@/core/navigation/routes' {
  interface RootScreens {
    Debug: { screen?: string; params?: object } | undefined;
  }
  interface TopScreens {
    DebugPatientInfoScreen: undefined;
  }
}

/** For developers and testers. */
export const developerRoutes = {
  DebugPatientInfoScreen: placeholder,
};
