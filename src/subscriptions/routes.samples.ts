import type { Samples } from '../../test/samples';
import type { subscriptionsRoutes } from './routes';

export const subscriptionsSamples: Samples<keyof typeof subscriptionsRoutes> = {
  KvPremium: {},
  PremiumCapResetInfo: {},
  ChangeCreditCardDetails: { patient: 'unpaid' },
  SelfcareChangeCreditCardDetails: { patient: 'selfcare' },
  TSConfirmationModal: { patient: 'switch', params: { mostPainfulJoint: 'hip' } },
  TSTimeToSwitchConfirmation: { patient: 'switch' },
};
