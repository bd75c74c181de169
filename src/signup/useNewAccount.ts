import { useContext } from 'react';

import { NetworkConfigContext, useAppActions, useAppConfig, UserContext } from '@/core/root/contexts';
import { configureApi } from '@/core/server/api';
import { SignUpError, signUpAndSignIn, usePublicAuthApi } from '@/core/session/signUp';

import { useSignupDraft } from './signupDraft';

const isSameAddress = (one: string, other?: string | null) => one.trim().toLowerCase() === other?.trim().toLowerCase();

/** The account that sign-up makes. Every step that has succeeded stays done, so that a sign-up which broke off can be finished. */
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
      // The account may have another password. The form asks for the address again then, and offers to make a new one.
      if (error instanceof SignUpError) setBegunAddress(null);
      throw error;
    }
  }

  return {
    /** The server calls these addresses taken, by the very patient who is signing up. */
    isOwnAddress: (email: string) => isSameAddress(email, user?.email) || isSameAddress(email, begunAddress),

    /** Makes the account and signs in, as far as that has not been done. Gives nothing when the patient has closed the sign-up. */
    async openAccount(email: string, password: string) {
      if (user && networkConfig) return { user, api: configureApi(networkConfig) };
      const signedIn = await whileOpen(signUp(email, password));
      // From here on nothing may stop it half-way, or somebody would be signed in behind the first page.
      return signedIn && authenticate(appConfig, signedIn, false);
    },
  };
}
