import { steps, type Samples } from '../../test/samples';
import type { LoginStack } from './loginStack';
import type { loginRoutes } from './routes';

const nobody = { patient: null };

export const loginSamples: Samples<keyof typeof loginRoutes> = {
  Login: steps<LoginStack>({
    EmailLanding: nobody,
    BankIdLanding: { ...nobody, settings: { AUTHENTICATION_METHOD: 'bankid', AUTHENTICATION_BANKID_REDIRECT_URL: 'korvana://' } },
    Email: nobody,
    UnsupportedUser: nobody,
  }),
  MarketSelection: nobody,
  LocaleSelection: nobody,
  Logout: {},
};
