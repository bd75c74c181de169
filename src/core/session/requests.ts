import { jwtDecode } from 'jwt-decode';
import { z } from 'zod';

import { getMarketCountryCode, type Market } from '../config/markets';
import { WrappedError } from '../errors';
import type { SignInResult } from '../root/actions';
import { AssertStatus, decodeJSON, schemaResponseHandler, StatusCode } from '../server/answers';
import type { Answer, Api } from '../server/api';
import { UnauthorizedError, UnexpectedResponse } from '../server/errors';
import { isAuthenticationPayload } from '../storage/schemas';

/** A refusal that the form explains: wrong e-mail or password (400, 401) or an expired password (418). */
export interface SignInRefusal {
  error: true;
  status: number;
}

/** The account belongs to somebody who is not a patient, such as a physiotherapist. */
export class UnsupportedUserError extends WrappedError {
  readonly roles: unknown[];

  constructor(roles: unknown) {
    super('UnsupportedUserError', 'User is not suppported');
    this.roles = [roles];
  }
}

const refusals: number[] = [StatusCode.BadRequest, StatusCode.Unauthorized, StatusCode.Teapot];

export const signIn = (authApi: Api, username: string, password: string) =>
  authApi<SignInResult | SignInRefusal>('sign_in', { method: 'POST', body: { username, password } }, async answer =>
    refusals.includes(answer.status) ? { error: true, status: answer.status } : handleAuthResponse(answer),
  );

const signUpSchema = z.object({ success: z.boolean(), error: z.string().optional(), status: z.string().optional() });

/** A refused sign-up is no failure: it resolves with `success` false. */
export const signUp = (authApi: Api, email: string, password: string, market: Market) =>
  authApi(
    'email/sign_up',
    { method: 'POST', body: { email, password, password_confirmation: password, country_code: getMarketCountryCode(market) } },
    schemaResponseHandler(signUpSchema),
  );

/** Ends the sign-in on the server. One that has already ended there is no failure. */
export async function deleteSession(authApi: Api, idToken: string, refreshToken: string): Promise<void> {
  try {
    await authApi('sign_out', { method: 'POST', body: { id_token: idToken, refresh_token: refreshToken } }, AssertStatus.OK);
  } catch (error) {
    if (!(error instanceof UnauthorizedError)) throw error;
  }
}

/** Turns the answer to any way of signing in into what later requests need. Only patients are let in. */
export async function handleAuthResponse(answer: Answer): Promise<SignInResult> {
  const body = await decodeJSON(answer);
  const payload = typeof body === 'object' && body !== null && 'result' in body ? body.result : undefined;
  if (!isAuthenticationPayload(payload)) throw new UnexpectedResponse('bad authentication payload');
  try {
    assertPatient(jwtDecode<Record<string, unknown>>(payload.id_token)['custom:roles']);
  } catch (error) {
    throw error instanceof UnsupportedUserError ? error : new UnexpectedResponse('bad user object', error);
  }
  return { authHeaders: { Authorization: `JWT ${payload.id_token}` }, refreshToken: payload.refresh_token };
}

function assertPatient(roles: unknown) {
  const has = (role: string) => (typeof roles === 'string' || Array.isArray(roles)) && roles.includes(role);
  if (has('patient')) return;
  if (has('therapist')) throw new UnsupportedUserError(roles);
  throw new TypeError(`unexpected user roles, ${String(roles)}`);
}

export const getUidFromAuthorization = (authorization: string) =>
  jwtDecode<{ 'custom:user_id': string }>(authorization.split('JWT ')[1] ?? '')['custom:user_id'];
