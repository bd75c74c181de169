import { activitiesSamples } from '@/activities/routes.samples';
import { careTeamSamples } from '@/care-team/routes.samples';
import type { Screens } from '@/core/navigation/routes';
import { coverageSamples } from '@/coverage/routes.samples';
import { developerSamples } from '@/developer/routes.samples';
import { exerciseSamples } from '@/exercise/routes.samples';
import { groupsSamples } from '@/groups/routes.samples';
import { healthReportsSamples } from '@/health-reports/routes.samples';
import { loginSamples } from '@/login/routes.samples';
import { onboardingSamples } from '@/onboarding/routes.samples';
import { paymentsSamples } from '@/payments/routes.samples';
import { profileSamples } from '@/profile/routes.samples';
import { signupSamples } from '@/signup/routes.samples';
import { subscriptionsSamples } from '@/subscriptions/routes.samples';

import type { Samples } from '../../test/samples';

/** Every screen, as tests open it. One without a sample does not compile. */
export const samples: Samples<keyof Screens> = {
  ...activitiesSamples,
  ...careTeamSamples,
  ...coverageSamples,
  ...developerSamples,
  ...exerciseSamples,
  ...groupsSamples,
  ...healthReportsSamples,
  ...loginSamples,
  ...onboardingSamples,
  ...paymentsSamples,
  ...profileSamples,
  ...signupSamples,
  ...subscriptionsSamples,
  Main: {},
  Top: {},
  Home: {},
  WebView: { params: { url: 'http://localhost:3000/pages/terms', showCloseButton: true } },
  Error: { params: { header: 'Något gick fel', message: 'Försök igen.' } },
  GenericDialog: { params: { component: () => 'Är du säker?' } },
};
