import type { NavigatorScreenParams } from '@react-navigation/native';

import type { Activity } from '@/core/activities/activity';
import { placeholder } from '@/design-system/layout/placeholder';

declare module '@/core/navigation/routes' {
  interface TopScreens {
    Coverage: NavigatorScreenParams<CoverageStack>;
    BookReferralCall: undefined;
  }
  interface SettingsScreens {
    CoverageSettings: undefined;
  }
}

export type CoverageStack = {
  CoverageIntro: { activity: Activity };
};

/** Who pays for a treatment in the US, and the doctor who refers to it. */
export const coverageRoutes = {
  Coverage: placeholder,
  BookReferralCall: { ...placeholder, options: { trackScreen: false } as const },
};

export const coverageSettings = {
  CoverageSettings: { ...placeholder, title: 'TRANSLATION.PROFILE.ITEMS.COVERAGE' },
} as const;
