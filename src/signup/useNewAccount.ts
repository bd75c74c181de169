import { useContext } from 'react';

import { NetworkConfigContext, useAppActions, useAppConfig, UserContext } from '@/core/root/contexts';
import { configureApi } from '@/core/server/api';
import { signInAfterSignUp, SignUpError, signUpAndSignIn, usePublicAuthApi } from '@/core/session/signUp';

import { useSignupDraft } from './signupDraft';

const isSameAddress = (one: string, other: string | null | undefined) => one.trim().toLowerCase() === other?.trim().toLowerCase();

/** The account that sign-up makes. Every step that has succeeded stays done, so that a sign-up which broke off can be finished. */
export function useNewAccount() {
  const appConfig = useAppConfig();
  const publicAuthApi = usePublicAuthApi();
  const { authenticate } = useAppActions();
  const user = useContext(UserContext);
  const networkConfig = useContext(NetworkConfigContext);
  const { begunAccount, setBegunAccount } = useSignupDraft();

  async function signUp(email: string, password: string) {
    let isMade = false;
    try {
      return await signUpAndSignIn(publicAuthApi, email, password, appConfig.market, () => {
        isMade = true;
        setBegunAccount({ email, isCertain: true });
      });
    } catch (error) {
      // Without an answer the account may exist all the same.
      if (!isMade) setBegunAccount(error instanceof SignUpError ? undefined : { email, isCertain: false });
      throw error;
    }
  }

  async function signInOrUp(email: string, password: string) {
    if (!begunAccount || !isSameAddress(email, begunAccount.email)) return signUp(email, password);
    try {
      return await signInAfterSignUp(publicAuthApi, begunAccount.email, password);
    } catch (error) {
      if (begunAccount.isCertain || !(error instanceof SignUpError)) throw error;
      return signUp(email, password);
    }
  }

  return {
    /** The server calls these addresses taken, by the very patient who is signing up. */
    isOwnAddress: (email: string) => isSameAddress(email, user?.email) || isSameAddress(email, begunAccount?.email),

    /** Makes the account and signs in, as far as that has not been done. */
    async openAccount(email: string, password: string) {
      if (user && networkConfig) return { user, api: configureApi(networkConfig) };
      return authenticate(appConfig, await signInOrUp(email, password), false);
    },
  };
}
