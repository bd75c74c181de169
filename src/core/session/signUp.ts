import { useMemo } from 'react';

import type { Market } from '../config/markets';
import { AsyncError } from '../errors';
import { useAppConfig } from '../root/contexts';
import { configureAuthApi, type Api } from '../server/api';
import { signIn, signUp } from './requests';

/** The authentication root for the calls made before anybody is signed in. */
export function usePublicAuthApi(): Api {
  const appConfig = useAppConfig();
  return useMemo(() => configureAuthApi(appConfig), [appConfig]);
}

/** The server refused the new account, or its first sign-in. The form stays, so that the patient can mend the entries. */
export class SignUpError extends AsyncError {
  constructor(reason = '') {
    super('SignUpError', `Sign up unsuccessfull, error: ${reason}`, undefined, false);
  }
}

/** The first sign-in with an account that has just been made, also when an earlier try ended before it. */
export async function signInAfterSignUp(publicAuthApi: Api, email: string, password: string) {
  const result = await signIn(publicAuthApi, email, password);
  if ('error' in result) throw new SignUpError();
  return result;
}

/** `onSignedUp` tells that the account exists from now on, whatever becomes of the sign-in. */
export async function signUpAndSignIn(publicAuthApi: Api, email: string, password: string, market: Market, onSignedUp?: () => void) {
  const { success, error } = await signUp(publicAuthApi, email, password, market);
  if (!success) throw new SignUpError(error);
  onSignedUp?.();
  return signInAfterSignUp(publicAuthApi, email, password);
}
