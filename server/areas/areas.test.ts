import { createHash } from 'node:crypto';

import { createApp } from '../app.ts';
import { secrets, signedIn } from '../testPatient.ts';

const language = { omit_therapist_assignment: true, country_code: 'SE', language_code: 'sv' };

test('a new patient goes from sign-up through the health questions into the introduction week', async () => {
  const app = createApp(secrets);
  const account = { email: 'Ny@example.com', password: 'longenough', password_confirmation: 'longenough', country_code: 'SE' };
  const post = (path: string, body: object, headers = {}) => app.request(path, { method: 'POST', body: JSON.stringify(body), headers });
  expect(await (await post('/auth/email/sign_up', account)).json()).toEqual({ success: true });
  expect(await (await post('/auth/email/sign_up', account)).json()).toMatchObject({ success: false, error: expect.any(String) });
  const { result } = await (await post('/auth/sign_in', { username: 'ny@example.com', password: 'longenough' })).json();
  const headers = { authorization: `JWT ${result.id_token}` };
  const call = async (method: string, path: string, body?: object) => {
    const response = await app.request(path, { method, headers, ...(body && { body: JSON.stringify(body) }) });
    return { status: response.status, body: await response.json() };
  };

  const intake = { most_painful_joint: 'left_hip', gender: 'female', height: 165, weight: 61.5, birthday: 'September 4, 1961' };
  const answers = { ...intake, specific_joint_pain: 6, specific_joint_examined: false };
  expect((await call('PUT', '/web/patient_onboarding', { ...language, payer_id: 999 })).status).toBe(422);
  expect((await call('PUT', '/web/patient_onboarding', { ...language, email: 'today@example.com' })).status).toBe(409);
  expect((await call('PUT', '/web/patient_onboarding', { ...language, ...answers, first_name: 'Ny', payer_id: 34 })).status).toBe(200);
  for (const _try of [1, 2]) {
    expect((await call('POST', '/web/patient_onboarding/complete', { first_day_activities_variant: 'warm_start' })).status).toBe(200);
  }

  const { data: user } = (await call('GET', '/api/me')).body;
  expect(user).toMatchObject({
    state: 'in_introduction',
    first_name: 'Ny',
    payer: { id: 34 },
    patient_profile: {
      birthday: '1961-09-04',
      physical_examination_pending: true,
      health_journal: { most_painful_location: { location: 'hip', lateral_location: 'left' }, height: 165 },
    },
  });
  const { activities } = (await call('GET', `/web/patients/${user.id}/activities/current?locale=sv-SE&now=2026-05-03T09:15:00+02:00`)).body;
  expect(activities.map((item: { type: string }) => item.type)).toEqual([
    'introduction',
    'meet_your_pt',
    'functional_test',
    'physical_examination',
  ]);
});

test('BankID passes its steps before it signs in, and an order works once', async () => {
  const { send } = await signedIn();
  const { order_reference } = (await send('POST /auth/bankid/start', {})).body;
  const ask = async () => {
    const { status, body } = await send('POST /auth/bankid/sign_in', { order_reference, country_code: 'SE' });
    return [status, body.legacy_progress_status ?? typeof body.result.id_token];
  };
  expect([await ask(), await ask(), await ask(), await ask()]).toEqual([
    [202, 'OUTSTANDING_TRANSACTION'],
    [202, 'USER_SIGN'],
    [200, 'string'],
    [502, 'INVALID_PARAMETERS'],
  ]);
});

test('every seeded patient can be read, and those in treatment have three exercises to do', async () => {
  const app = createApp(secrets);
  for (const account of app.world.accounts.values()) {
    const headers = { authorization: `JWT ${app.tokens.issue(account).id_token}` };
    const read = async (path: string) => {
      const response = await app.request(path, { headers });
      expect([path, response.status]).toEqual([path, 200]);
      return response.json();
    };
    await read('/api/me');
    const lists = await read(`/web/patients/${account.id}/activities/current?locale=sv-SE`);
    const open = lists.todays_exercises.filter((item: { completed_on: null }) => !item.completed_on);
    const trains = account.user.state === 'in_treatment' && account.user.patient_profile.health_journal && !account.user.treatment_pause;
    expect([account.about, open.length]).toEqual([account.about, trains ? 3 : 0]);
    for (const path of [
      'therapists',
      'activities/stats',
      'activity_library',
      'appointments/current',
      'treatment_switching/available_joints',
    ]) {
      await read(`/web/patients/${account.id}/${path}`);
    }
    await read(`/web/users/${account.id}/conversations?page%5Blimit%5D=15`);
  }
});

test('marking a message as read includes all earlier ones, and patients can write only to their own physiotherapist', async () => {
  const { call } = await signedIn('chat');
  const page = (await call('GET /web/users/114/conversations?page[limit]=15&page[before]=31')).body;
  expect([page[0].id, page.length]).toEqual([30, 15]);
  expect((await call('GET /web/users/114/unread_messages_count')).body).toEqual({ count: 2 });
  await call('PUT /web/messages/40/read');
  expect((await call('GET /web/users/114/unread_messages_count')).body).toEqual({ count: 0 });
  expect((await call('POST /web/messages', { to: 999, body: 'Hi' })).status).toBe(403);
  await call('POST /web/messages', { to: 201, body: ' Hi ' });
  expect((await call('GET /web/users/114/conversations')).body[0]).toMatchObject({ type: 'text', body: ' Hi ', from: { id: 114 } });
});

test('a health report adds its pain to the curve, and is refused if one answer is out of range', async () => {
  const { call } = await signedIn('knee');
  const { activities, health_questionnaires } = (await call('GET /web/patients/102/activities/current')).body;
  const followUp = health_questionnaires.find((item: { type: string }) => item.type === 'followup_health_report').id;
  const put = (body: object) => call(`PUT /web/patients/102/followup_health_reports/${followUp}`, body);
  for (const wrong of [{ koos: { standing: '5' } }, { specific_joint_pain: '3' }, { weight: 20 }, { medication_use: true }]) {
    expect([wrong, (await put(wrong)).status]).toEqual([wrong, 422]);
  }
  expect((await put({ specific_joint_pain: 3, koos: { standing: '4' }, something_else: 1 })).status).toBe(200);
  await put({ specific_joint_pain: 2 });
  const { reports } = (await call('GET /web/patients/102/pain_tracking/current')).body;
  expect([reports.length, reports[0]]).toEqual([5, { value: 2, week_number: 4 }]);
  const weekly = activities.find((item: { type: string }) => item.type === 'weekly_health_report').id;
  expect((await call(`PUT /web/patients/102/weekly_health_reports/${weekly}`, { general_comment: '' })).status).toBe(400);
});

test('a coverage check ends with the verdict of the insurer', async () => {
  const { call } = await signedIn('us-trial');
  await call('PATCH /dev/settings', { async_processing_answers: 1 });
  const person = { patient_id: 137, first_name: 'Emma', last_name: 'Miller', birthday: '1958-04-12' };
  const check = async (insurance_company_id: number, member_id: string, more = {}) => {
    const { body } = await call('POST /web/us_insurance/update_insurance_data', { ...person, insurance_company_id, member_id, ...more });
    expect((await call(`GET /web/async_results/${body.polling_token}`)).body).toEqual({ status: 'processing' });
    return (await call(`GET /web/async_results/${body.polling_token}`)).body;
  };
  expect(await check(1, 'DOWN')).toEqual({ status: 'failure', data: { cause: 'service_unavailable' } });
  expect((await check(3, 'A1')).data).toMatchObject({ eligible: false });
  expect((await call('GET /api/me')).body.data.covered).toBe(false);
  const second = { secondary_payer: { insurance_company_id: 1, member_id: 'B2' } };
  expect((await check(3, 'A1', second)).data).toMatchObject({ eligible: false, secondary_insurance_eligible: true });
  expect((await call('GET /web/us_insurance/patient_insurance/137')).body.data).toMatchObject({ secondary_payer: { status: 'eligible' } });
  expect((await call('POST /web/us_insurance/verify_payer/1', { patient_id: 101 })).status).toBe(403);
});

test('a picture can be posted only after its bytes have been uploaded', async () => {
  const { call, app } = await signedIn('group');
  const bytes = new Uint8Array([1, 2, 3]);
  const md5 = createHash('md5').update(bytes).digest('hex');
  const post = { attachment_checksums: [md5] };
  const asked = await call(`PUT /web/group/post_attachment_urls/${md5}`, { byte_size: 3, content_type: 'image/png' });
  expect(asked.body.uploaded).toBe(false);
  expect((await call('POST /web/groups/3/posts', post)).status).toBe(422);
  expect((await app.request(asked.body.s3_url, { method: 'PUT', body: new Uint8Array([9]) })).status).toBe(400);
  await app.request(asked.body.s3_url, { method: 'PUT', body: bytes, headers: asked.body.s3_headers });
  expect((await call('POST /web/groups/3/posts', post)).status).toBe(201);
  const { items } = (await call('GET /web/groups/3/feed?feed_item_types[]=image_post')).body;
  expect(items[0]).toMatchObject({ author: { id: 118 }, attachments: [{ urls: { original: `http://localhost/storage/${md5}` } }] });
  expect((await call('DELETE /web/group/posts/20')).status).toBe(403);
});

test('the booking page moves an appointment for the signed-in patient only', async () => {
  const { app, call, token } = await signedIn('booking');
  const page = (id: string, more = {}) =>
    app.request('/booking/17', { headers: { cookie: `rkv_auth_type=new; rkv_auth_id_token=${id}` }, ...more });
  expect((await app.request('/booking/17')).status).toBe(401);
  expect((await page((await signedIn('today', app)).token)).status).toBe(403);
  const [before] = (await call('GET /web/patients/115/appointments/current')).body;
  const { appointmentId } = await (await page(token, { method: 'POST', body: '{"action":"changed"}' })).json();
  const [after, ...more] = (await call('GET /web/patients/115/appointments/current')).body;
  expect([after.id, more, Date.parse(after.start_time) - Date.parse(before.start_time)]).toEqual([appointmentId, [], 86_400_000]);
});

test('a call begins when the patient joins, and ends when the caller leaves', async () => {
  const { call } = await signedIn();
  expect((await call('GET /web/video_calls/last_call')).status).toBe(404);
  const { id } = (await call('POST /dev/patients/101/calls', { kind: 'video' })).body;
  const last = async () => (await call('GET /web/video_calls/last_call')).body.call;
  const { receiver_token } = await last();
  expect((await call(`GET /stand-in/call_rooms/${receiver_token}`)).body).toMatchObject({ open: true, caller_present: true });
  expect((await last()).state).toBe('ongoing');
  await call(`PATCH /dev/calls/video/${id}`, { caller_present: false });
  expect((await call(`GET /stand-in/call_rooms/${receiver_token}`)).body).toMatchObject({ open: false, caller_present: false });
  expect((await last()).state).toBe('completed');
});

test('a second call does not end the first one', async () => {
  const { call } = await signedIn();
  const ring = async () => (await call('POST /dev/patients/101/calls', { kind: 'voice' })).body;
  const state = async (id: number) => (await call(`GET /web/app_to_app_calls/${id}`)).body.call.state;
  const first = await ring();
  const { token } = (await call('POST /web/app_to_app_calls/token', { identifier: first.identifier })).body;
  const second = await ring();
  expect((await call(`GET /stand-in/call_rooms/${token}`)).body).toMatchObject({ open: true, caller_present: true });
  expect([await state(first.id), await state(second.id)]).toEqual(['ongoing', 'ringing']);
  expect((await call('GET /web/app_to_app_calls/last_call')).body.call.id).toBe(second.id);
});

test('the first week begins the day after the introduction, even before the app has told the new date, and opens the groups', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 3, 20) });
  const { call } = await signedIn('intro');
  const lists = async (date: string) => (await call(`GET /web/patients/112/activities/current?now=${date}T20:00:00+02:00`)).body;
  const me = async () => {
    const { state, groups } = (await call('GET /api/me')).body.data;
    return [state, groups.eligibility.eligible];
  };
  const [last, ...others] = (await lists('2026-05-03')).activities;
  const finish = ({ id, type }: { id: number; type: string }) =>
    call(`PUT /web/patients/112/activities/${id}`, type === 'functional_test' ? { functionality: { repetitions: 9 } } : undefined);
  for (const activity of others) await finish(activity);
  await lists('2026-05-04');
  await finish(last);
  expect(await me()).toEqual(['in_introduction', false]);
  vi.setSystemTime(new Date(2026, 4, 4, 7));
  expect(await me()).toEqual(['in_treatment', true]);
  const { todays_exercises, health_questionnaires } = await lists('2026-05-05');
  expect([todays_exercises.length, health_questionnaires[0].type]).toEqual([3, 'w1_health_report']);
  expect((await call('GET /web/patients/112/protocol_weeks/current')).body).toMatchObject({ week_number: 1, start_date: '2026-05-05' });
  const exercises = async () => (await call('GET /web/patients/112/activities/stats')).body.stats.current_week.total_exercises;
  expect(await exercises()).toBe(21);
  await lists('2026-05-10');
  expect(await exercises()).toBe(21); // days without a look count, too
  vi.useRealTimers();
});

test('a patient who waits for a custom plan gets no other one', async () => {
  const { call } = await signedIn('intro');
  await call('PATCH /dev/patients/112', { user: { current_course_strategy: 'custom' } });
  const lists = async (date: string) => (await call(`GET /web/patients/112/activities/current?now=${date}T20:00:00+02:00`)).body;
  for (const { id } of (await lists('2026-05-03')).activities) {
    await call(`PUT /web/patients/112/activities/${id}`, { functionality: { repetitions: 9 } });
  }
  expect((await lists('2026-05-09')).todays_exercises).toEqual([]);
  expect((await call('GET /api/me')).body.data.state).toBe('in_introduction');
});

test('after a change of joint the library keeps the earlier exercises', async () => {
  const { call } = await signedIn('switch');
  const titles = async () => {
    const { exercises } = (await call('GET /web/patients/128/activity_library?locale=en-GB')).body;
    return exercises.map(({ title }: { title: string }) => title);
  };
  const earlier = await titles();
  const intake = { most_painful_joint: 'left_hand', gender: 'female', height: 165, weight: 61 };
  await call('POST /web/patients/128/switch_treatment_programs', intake);
  const all = await titles();
  expect(all).toEqual(expect.arrayContaining(earlier));
  expect(all.length).toBeGreaterThan(earlier.length);
});

test('the next week begins only when this one is over and its activities are done', async () => {
  const { call } = await signedIn('overdue');
  const see = async (date: string) => {
    const { activities } = (await call(`GET /web/patients/131/activities/current?now=${date}T08:00:00+02:00`)).body;
    const week = (await call('GET /web/patients/131/protocol_weeks/current')).body;
    return { activities, week: week.week_number, alerts: (await call('GET /api/me')).body.data.account_alerts };
  };
  const late = await see('2026-05-03');
  expect([late.week, late.alerts]).toEqual([3, ['week_due']]);
  await call(`PUT /web/patients/131/text_lessons/${late.activities[0].id}`);
  expect(await see('2026-05-03')).toMatchObject({ week: 3, alerts: ['week_starts_tomorrow'] });
  expect(await see('2026-05-04')).toMatchObject({ week: 4, alerts: [] });
});
