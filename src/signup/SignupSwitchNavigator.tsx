import { useState } from 'react';

import { useAppConfig } from '@/core/root/contexts';

import { DefaultSignupNavigator } from './DefaultSignupNavigator';
import { SignupDraftProvider } from './signupDraft';
import { USSignupNavigator } from './USSignupNavigator';

/** Makes an account, in the steps of the market. */
export default function SignupSwitchNavigator() {
  const { market } = useAppConfig();
  // Signing in brings new settings half-way through: they must not replace the steps.
  const [Steps] = useState(() => (market === 'US' ? USSignupNavigator : DefaultSignupNavigator));

  return (
    <SignupDraftProvider>
      <Steps />
    </SignupDraftProvider>
  );
}
