import { createApp } from './app.ts';
import { secrets, signedIn } from './testPatient.ts';

const current = 'activities/current?locale=sv-SE&now=2026-05-03T09:15:00+02:00';

test('signs in with the right password only, and a sign-out lasts, even after a reset', async () => {
  const { send, call, app, token } = await signedIn();
  expect((await send('POST /auth/sign_in', { username: 'today@example.com', password: 'wrong' })).status).toBe(401);
  expect((await send('POST /auth/sign_in', { username: 'today@example.com' })).status).toBe(400);
  expect((await send('POST /auth/sign_in', { username: 'expired@example.com', password: secrets.SEED_PASSWORD })).status).toBe(418);
  expect(
    (await createApp().request('/auth/sign_in', { method: 'POST', body: '{"username":"today@example.com","password":""}' })).status,
  ).toBe(401);

  const [head, claims, signature] = token.split('.');
  const forged = Buffer.from(
    Buffer.from(claims ?? '', 'base64url')
      .toString()
      .replace('"101"', '"102"'),
  ).toString('base64url');
  expect((await send('GET /api/me', undefined, { authorization: `JWT ${head}.${forged}.${signature}` })).status).toBe(401);

  const other = await signedIn('today', app);
  await call('POST /auth/sign_out', { id_token: token, refresh_token: 'any' });
  expect((await call('GET /api/me')).status).toBe(401);
  await call('POST /dev/reset');
  expect((await call('GET /api/me')).status).toBe(401);
  expect((await other.call('GET /api/me')).status).toBe(200);
});

test('after a restart seeded patients are still signed in, and no token opens another account with the same id', async () => {
  const { token, send } = await signedIn();
  const account = { password: 'longenough', password_confirmation: 'longenough', country_code: 'SE' };
  await send('POST /auth/email/sign_up', { ...account, email: 'one@example.com' });
  const one = await send('POST /auth/sign_in', { username: 'one@example.com', password: 'longenough' });

  const restarted = createApp(secrets);
  const body = JSON.stringify({ ...account, email: 'two@example.com' });
  await restarted.request('/auth/email/sign_up', { method: 'POST', body });
  const asks = async (id: string) => (await restarted.request('/api/me', { headers: { authorization: `JWT ${id}` } })).status;
  expect(await asks(token)).toBe(200);
  expect(await asks(one.body.result.id_token)).toBe(401);
});

test('gives nobody the data of another patient', async () => {
  const { call, app } = await signedIn();
  const [theirs] = app.world.account(102).plan.items;
  expect((await call('GET /web/patients/102/' + current)).status).toBe(403);
  expect((await call('PUT /web/patients/102', { first_name: 'Eve' })).status).toBe(403);
  expect((await call(`PUT /web/patients/101/text_lessons/${theirs?.id}`)).status).toBe(403);
  expect((await call('GET /web/patients/999/' + current)).status).toBe(404);
  expect((await call('PUT /web/patients/101/text_lessons/5')).status).toBe(404);
});

test('answers this machine and its pages only, and unknown paths with JSON', async () => {
  const app = createApp(secrets);
  const status = async (address: string, origin?: string) => (await app.request(address, { headers: origin ? { origin } : {} })).status;
  expect(await status('http://evil.example/dev/patients')).toBe(403);
  expect(await status('/dev/patients', 'https://evil.example')).toBe(403);
  expect(await status('/dev/patients', 'http://localhost:8081')).toBe(200);
  const preflight = await app.request('/web/patients/101', { method: 'OPTIONS', headers: { origin: 'http://localhost:8081' } });
  expect([preflight.status, preflight.headers.get('access-control-allow-origin')]).toEqual([204, 'http://localhost:8081']);
  const unknown = await app.request('/somewhere');
  expect([unknown.status, unknown.headers.get('content-type')]).toEqual([404, 'application/json']);
});

test('a write changes only the members that it names, and nothing if one value is wrong', async () => {
  const { call, user } = await signedIn();
  const { body } = await call('PUT //web/patients/101/', { first_name: 'Ada', patient_profile: { phone_number: '+4670', covered: true } });
  expect(body).toEqual({ ...user, first_name: 'Ada', patient_profile: { ...user.patient_profile, phone_number: '+4670' } });
  expect((await call('PUT /web/patients/101', { first_name: 'Eva', patient_profile: { boa_consent: 'yes' } })).status).toBe(422);
  expect((await call('GET /me')).body.data).toEqual(body);
});

test('an exercise is done once, its rating sets the next level, and a missed one can be done the day after', async () => {
  const { call } = await signedIn();
  const day = async (date: string) => (await call(`GET /web/patients/101/activities/current?locale=en-GB&now=${date}T09:15:00+02:00`)).body;
  const levels = (items: { exercise: { level: number } }[]) => items.map(({ exercise }) => exercise.level);
  const first = await day('2026-05-03');
  expect(levels(first.todays_exercises)).toEqual([2, 1, 1, 1]);
  expect(first.yesterdays_exercises).toHaveLength(2);

  const [squat, heelSlide] = first.todays_exercises;
  const answer = { comment: '', exercise: { difficulty: 'easy', level: 2 } };
  for (const _try of [1, 2]) expect((await call(`PUT /web/patients/101/exercises/${squat.id}`, answer)).status).toBe(200);
  await call(`PUT /web/patients/101/exercises/${heelSlide.id}`, { comment: '', exercise: { difficulty: 'easy', level: 1 } }); // it has only one
  expect((await call(`PUT /web/patients/101/text_lessons/${squat.id}`)).status).toBe(404);

  const next = await day('2026-05-04');
  expect(levels(next.todays_exercises)).toEqual([3, 1, 1]);
  expect(next.yesterdays_exercises).toHaveLength(1);
});

test('rules steer the next answers, and the log hides secrets', async () => {
  const { call } = await signedIn();
  await call('POST /dev/rules', { path: '/web/patients/*/activities/current', times: 1, status: 503 });
  await call('POST /dev/rules', { method: 'PUT', path: '/web/patients/*', status: 500, after: true });
  expect((await call('GET /web/patients/101/' + current)).status).toBe(503);
  expect((await call('GET /web/patients/101/' + current)).status).toBe(200);
  expect((await call('PUT /web/patients/101', { last_name: 'Lund' })).status).toBe(500);
  expect((await call('GET /api/me')).body.data.last_name).toBe('Lund');

  const log = (await call('GET /dev/requests')).body;
  expect(log[0]).toMatchObject({ path: '/auth/sign_in', body: { username: 'today@EXAMPLE.com', password: '(hidden)' }, status: 200 });
  expect(log.at(-2)).toMatchObject({ method: 'PUT', signed_in: true, body: { last_name: 'Lund' }, status: 500 });
  expect(JSON.stringify(log)).not.toContain(secrets.SEED_PASSWORD);
});
