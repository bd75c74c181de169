import { steps, type Samples } from '../../test/samples';
import type { developerRoutes } from './routes';
import type { DebugStack } from './stack/debugStack';

const settings = { DEBUG_INFO: 'true' };

export const developerSamples: Samples<keyof typeof developerRoutes | 'Debug'> = {
  Debug: steps<DebugStack>({
    Contents: { settings },
    Miscellaneous: { settings },
    Backend: { settings },
    FeatureFlags: { settings },
    QuickOnboarding: { settings },
    Performance: { settings },
    Locale: { settings },
    Catalogue: { settings },
  }),
  DebugPatientInfoScreen: { settings },
};
