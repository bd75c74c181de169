import type { Samples } from '../../test/samples';
import type { onboardingRoutes } from './routes';

export const onboardingSamples: Samples<keyof typeof onboardingRoutes | 'Onboarding'> = {
  Onboarding: { patient: 'new' },
  CallRating: {},
};
