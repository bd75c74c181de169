import { steps, type Samples } from '../../test/samples';
import type { signupRoutes } from './routes';
import type { DefaultSignupStack, USSignupStack } from './signupStacks';

const nobody = { patient: null };
const nobodyInTheUS = { patient: null, settings: { BUILD_FOR_MARKET: 'US' } };

export const signupSamples: Samples<keyof typeof signupRoutes> = {
  Signup: [
    ...steps<DefaultSignupStack>({
      AccountInformation: nobody,
      PreferredNameList: nobody,
      PreferredName: nobody,
      TermsAndConditions: nobody,
      TermsAndConditionsBankId: nobody,
    }),
    ...steps<USSignupStack>({
      AccountCreation: nobodyInTheUS,
      UnsupportedZipCode: { ...nobodyInTheUS, params: { zipCode: '99999', email: 'ava@example.com' } },
    }),
  ],
};
