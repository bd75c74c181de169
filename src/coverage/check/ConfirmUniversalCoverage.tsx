import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import { SpecialOfferPage } from '../parts/SpecialOfferPage';
import type { CoverageStack } from './coverageStack';

/** The insurer does not work with the service, but its members may try the treatment for free. */
export const ConfirmUniversalCoverage = ({ navigation, route }: NativeStackScreenProps<CoverageStack, 'ConfirmUniversalCoverage'>) => (
  <SpecialOfferPage
    {...route.params}
    onBack={() => navigation.goBack()}
    onStart={() => navigation.push('UniversalCoverageStarted', route.params)}
  />
);
