import { useContext } from 'react';

import { NetworkConfigContext, useAppActions, useAppConfig, UserContext } from '@/core/root/contexts';
import { configureApi } from '@/core/server/api';
import { SignUpError, signUpAndSignIn, usePublicAuthApi } from '@/core/session/signUp';

import { useSignupDraft } from './signupDraft';

const isSameAddress = (one: string, other?: string | null) => one.trim().toLowerCase() === other?.trim().toLowerCase();

/** Creates the account. Steps that have succeeded are not repeated, so that a sign-up that broke off can be finished. */
export function useNewAccount() {
  const appConfig = useAppConfig();
  const publicAuthApi = usePublicAuthApi();
  const { authenticate } = useAppActions();
  const user = useContext(UserContext);
  const networkConfig = useContext(NetworkConfigContext);
  const { begunAddress, setBegunAddress, whileOpen } = useSignupDraft();

  async function signUp(email: string, password: string) {
    setBegunAddress(email); // even if no answer comes, the account may exist
    try {
      return await signUpAndSignIn(publicAuthApi, email, password, appConfig.market);
    } catch (error) {
      // The account may have another password. Forget the address, so that the form calls it taken and offers a new password.
      if (error instanceof SignUpError) setBegunAddress(null);
      throw error;
    }
  }

  return {
    /** Whether the address is the patient's own, although the server calls it taken. */
    isOwnAddress: (email: string) => isSameAddress(email, user?.email) || isSameAddress(email, begunAddress),

    /** Creates the account and signs in, unless that was done before. Returns undefined when the patient has closed the sign-up. */
    async openAccount(email: string, password: string) {
      if (user && networkConfig) return { user, api: configureApi(networkConfig) };
      const signedIn = await whileOpen(signUp(email, password));
      // Not with `whileOpen`: stopped here, the patient would be signed in while the first page still shows.
      return signedIn && authenticate(appConfig, signedIn, false);
    },
  };
}
