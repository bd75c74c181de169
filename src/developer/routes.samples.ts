import type { Samples } from '../../test/samples';
import type { developerRoutes } from './routes';

export const developerSamples: Samples<keyof typeof developerRoutes | 'Debug'> = {
  Debug: {},
  DebugPatientInfoScreen: {},
};
