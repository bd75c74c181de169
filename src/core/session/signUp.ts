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

/**
 * Makes the account and signs in. A refusal may only mean that the account is there already: browsers repeat a request whose answer
 * was lost, and so do patients. Then the same entries sign in.
 */
export async function signUpAndSignIn(publicAuthApi: Api, email: string, password: string, market: Market) {
  const { error } = await signUp(publicAuthApi, email, password, market);
  const result = await signIn(publicAuthApi, email, password);
  if ('error' in result) throw new SignUpError(error);
  return result;
}
