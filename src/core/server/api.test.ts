import { z } from 'zod';

import { AssertStatus, schemaResponseHandler } from './answers';
import { configureApi, configureAuthApi, configurePublicApi } from './api';
import { RequestError, TimeoutError, UnauthorizedError, UnexpectedResponse, UnexpectedStatus, UpgradeRequiredError } from './errors';
import { HttpRequest, type LogLine } from './httpRequest';
import { path } from './path';

const authHeaders = { Authorization: 'JWT secret-token' };
const config = {
  api_root: 'http://server/web',
  api_v2_root: 'http://server/api/',
  auth_api_root: 'http://server/auth',
  appInfoHeaders: {
    'kv-app-name': 'patient-app-native',
    'kv-app-build-number': '1',
    'kv-app-version': '1.2.3',
    'kv-app-platform': 'web',
    'kv-app-market': 'SE',
    'kv-app-hcp-label': 'empty',
  },
};
const patientApi = configureApi({ ...config, authHeaders });
const publicApi = configurePublicApi(config);
const readTitle = schemaResponseHandler(z.object({ title: z.string() }));

const fetchMock = vi.fn<typeof fetch>();
const answerWith = (status: number, body: string) => fetchMock.mockImplementation(async () => new Response(body, { status }));

beforeEach(() => {
  fetchMock.mockReset();
  vi.stubGlobal('fetch', fetchMock);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  ['lost sign-in', patientApi, 401, '{}', UnauthorizedError, false],
  ['wrong password', publicApi, 401, '{}', UnexpectedStatus, false],
  ['old app, signed in', patientApi, 426, '{}', UpgradeRequiredError, false],
  ['old app, signed out', publicApi, 426, '{}', UpgradeRequiredError, false],
  ['server failure', patientApi, 503, '<html>', UnexpectedStatus, false],
  ['page in place of JSON', patientApi, 200, '<html>', UnexpectedResponse, false],
  ['other shape', patientApi, 200, '{"title": 5}', UnexpectedResponse, false],
])('%s fails with its own class and names the request', async (_case, api, status, body, ErrorClass, isTransient) => {
  answerWith(status, body);
  const error = await api('exercises/7?week=2', { method: 'GET' }, readTitle).catch((caught: unknown) => caught);
  expect(error).toBeInstanceOf(ErrorClass);
  expect(error).toMatchObject({ isTransient, message: expect.stringContaining('GET /web/exercises/7') });
});

test('a page in place of an answer that nobody reads is no success', async () => {
  answerWith(200, '\n<!DOCTYPE html><title>Welcome to the hotel</title>');
  await expect(patientApi('exercises/7', { method: 'PUT' }, AssertStatus.OK)).rejects.toThrow(UnexpectedResponse);
});

test('an unreachable and a silent server are worth another try', async () => {
  fetchMock.mockRejectedValueOnce(new TypeError('Load failed'));
  await expect(patientApi('me', { method: 'GET' }, readTitle)).rejects.toMatchObject({ constructor: RequestError, isTransient: true });

  vi.useFakeTimers();
  fetchMock.mockReturnValueOnce(new Promise(() => {}));
  const silent = expect(patientApi('me', { method: 'GET' }, readTitle)).rejects.toMatchObject({
    constructor: TimeoutError,
    isTransient: true,
  });
  await vi.advanceTimersByTimeAsync(30_000);
  await silent;
});

test('each root, query and body reaches the server as given', async () => {
  answerWith(200, '{"title": "Squat"}');
  await patientApi('/me', { method: 'GET', query: { now: '10:00+02:00', 'ids[]': [1, 2], none: undefined } }, readTitle, 'v2');
  await patientApi('weeks', { method: 'POST', body: { week: 2, none: undefined } }, readTitle, 'qa');
  await configureAuthApi({ ...config, authHeaders })('sign_out', { method: 'POST', body: new FormData() }, readTitle);

  expect(fetchMock.mock.calls.map(([address]) => address)).toEqual([
    'http://server/api/me?now=10%3A00%2B02%3A00&ids%5B%5D=1&ids%5B%5D=2',
    'http://server/qa/weeks',
    'http://server/auth/sign_out',
  ]);
  expect(fetchMock.mock.calls[1]?.[1]).toMatchObject({ body: '{"week":2}', headers: { ...authHeaders, 'kv-app-market': 'SE' } });
  expect(fetchMock.mock.calls[2]?.[1]?.headers).not.toHaveProperty('Content-Type');
});

test('the log tells what was called, never with what', async () => {
  const lines: LogLine[] = [];
  const { logger } = HttpRequest;
  HttpRequest.logger = line => lines.push(line);
  answerWith(200, '{"title": "private answer"}');
  await patientApi('auth/email', { method: 'POST', body: { password: 'typed' }, query: { email: 'ann@example.com' } }, readTitle);
  await patientApi('async_results/5f0c7a52-3c1e-4b6e-9a53-secret-token', { method: 'GET' }, readTitle);
  HttpRequest.logger = logger;

  expect(lines).toMatchObject([{ message: 'POST /web/auth/email', data: { status: 200 } }, { message: 'GET /web/async_results/…' }]);
  expect(JSON.stringify(lines)).not.toMatch(/secret-token|typed|ann@|private answer/);
});

test('a text from outside never turns a call into another one', () => {
  expect(path`calls/${'../users?x'}/end`).toBe('calls/..%2Fusers%3Fx/end');
  expect(() => path`calls/${'..'}/end`).toThrow(UnexpectedResponse);
});
