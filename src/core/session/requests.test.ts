import type { Api } from '../server/api';
import { UnauthorizedError, UnexpectedResponse } from '../server/errors';
import { deleteSession, getUidFromAuthorization, signIn, UnsupportedUserError } from './requests';

const token = (roles: unknown) => `e30.${btoa(JSON.stringify({ 'custom:roles': roles, 'custom:user_id': '42' }))}.x`;
const answering =
  (status: number, body: unknown): Api =>
  async (_path, _request, handler) =>
    handler({ status, text: async () => JSON.stringify(body) });
const signInWith = (status: number, body: unknown) => signIn(answering(status, body), 'ann@example.com', 'typed');
const payload = (roles: unknown) => ({ result: { id_token: token(roles), refresh_token: 'refresh' } });

test.each(['patient', ['patient', 'therapist']])('the roles %o let a patient in', async roles => {
  const signedIn = await signInWith(200, payload(roles));
  expect(signedIn).toEqual({ authHeaders: { Authorization: `JWT ${token(roles)}` }, refreshToken: 'refresh' });
  expect(getUidFromAuthorization(`JWT ${token(roles)}`)).toBe('42');
});

test.each([
  ['therapist', payload(['therapist']), UnsupportedUserError, { roles: [['therapist']] }],
  ['other role', payload(['admin']), UnexpectedResponse, { cause: { message: 'unexpected user roles, admin' } }],
  ['unreadable token', { result: { id_token: 'x', refresh_token: 'y' } }, UnexpectedResponse, { message: 'bad user object' }],
  ['no token', {}, UnexpectedResponse, { message: 'bad authentication payload' }],
])('%s: nobody is signed in', async (_case, body, ErrorClass, details) => {
  const error = await signInWith(200, body).catch((caught: unknown) => caught);
  expect(error).toBeInstanceOf(ErrorClass);
  expect(error).toMatchObject(details);
});

test.each([400, 401, 418])('a refusal with %i is for the form to explain', async status => {
  expect(await signInWith(status, {})).toEqual({ error: true, status });
});

test('signing out succeeds when the session has already ended on the server', async () => {
  await deleteSession(() => Promise.reject(new UnauthorizedError()), 'id', 'refresh');
  await expect(deleteSession(answering(500, {}), 'id', 'refresh')).rejects.toMatchObject({ status: 500 });
});
