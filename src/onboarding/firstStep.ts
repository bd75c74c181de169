import type { AppConfig } from '@/core/config/appConfig';
import { getAppHasOnboardingInvitation } from '@/core/config/marketRules';
import { isUserInHealthQuestionsCompleted, isUserInPrimaryCareGroup } from '@/core/user/rules';
import type { User } from '@/core/user/user';

import type { OnboardingStack } from './onboardingStack';
import { getNextRoute } from './queries';

/** Where the onboarding begins, or goes on for a patient who has left it half-way. */
export function firstStep(appConfig: AppConfig, user: User): keyof OnboardingStack {
  if (isUserInPrimaryCareGroup(user)) return 'PrimaryCareGroup';
  if (isUserInHealthQuestionsCompleted(user)) return getNextRoute(appConfig, user);
  return getAppHasOnboardingInvitation(appConfig) ? 'InvitationScreen' : 'WelcomeToKorvana';
}
