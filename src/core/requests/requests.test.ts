import { AsyncError } from '../errors';
import {
  assignTherapist,
  patientOnboarding2,
  patientOnboardingSetAdjustIds,
  patientOnboardingSuggestKickoffAppointment,
  signUpAndSignIn,
} from '../onboarding/requests';
import type { AppInfoHeaders } from '../server/api';
import { configurePublicApi } from '../server/api';
import { fetchUSInsurance, getUsInsuranceEligibleData, updateUSInsuranceData } from './insurance';
import { fetchUSHealthPlanProviders } from './insurers';
import { fetchPayers, sortPayersByCategory } from './payers';
import { addProviderGroupIntoUser, providerGroupProfile } from './providerGroups';
import { completeActivityHelper, fetchAvailablePainfulJoints } from './treatments';
import { getLastVoiceCall, getTwilioToken, getVoiceCallById } from './voiceCalls';

const root = 'https://server.test/web';
const api = configurePublicApi({ api_root: root, api_v2_root: root, auth_api_root: root, appInfoHeaders: {} as AppInfoHeaders });
const received: { call: string; body: unknown }[] = [];

/** Answers the next requests in order, the last one for good; a number stands for a status without a body. */
function answer(...answers: unknown[]) {
  received.length = 0;
  vi.stubGlobal('fetch', async (address: string, { method, body }: { method: string; body?: string }) => {
    received.push({ call: `${method} ${address.slice(root.length + 1)}`, body: body && JSON.parse(body) });
    const next = answers.length > 1 ? answers.shift() : answers[0];
    return typeof next === 'number' ? new Response('{"error":"refused"}', { status: next }) : Response.json(next);
  });
}
const calls = () => received.map(({ call }) => call);

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const insurance = { status: 'eligible', copay_consent: true, insurance_company_name: 'Alpha', member_id: '7', secondary_payer: null };

describe('US insurance', () => {
  test.each([
    [404, null],
    [{ insurance_found: false }, null],
    [{}, null],
    [{ insurance_found: true, data: null }, null],
    [{ insurance_found: true, data: insurance }, insurance],
  ])('%j is read as %j', async (body, expected) => {
    answer(body);
    expect(await fetchUSInsurance(api, 3)).toEqual(expected);
  });

  test.each([500, 403, { insurance_found: true, data: 5 }])('a failure (%j) never reads as "no insurance"', async body => {
    answer(body);
    await expect(fetchUSInsurance(api, 3)).rejects.toBeInstanceOf(AsyncError);
  });

  test('the second insurer decides when the first does not cover', () => {
    const secondary_payer = { status: 'eligible', copay_consent: false };
    expect(getUsInsuranceEligibleData({ status: 'unknown', copay_consent: true, secondary_payer })).toEqual({
      eligible: true,
      copay_consent: false,
    });
    expect(getUsInsuranceEligibleData(null)).toEqual({ eligible: false, copay_consent: false });
  });

  const user = { id: 3, first_name: 'A', last_name: 'B', patient_profile: { birthday: '1950-01-01' } };
  const check = () => updateUSInsuranceData(api, user, { insurance_company_id: 1, member_id: '7' });

  test.each([
    [{ status: 'success', data: { message: 'member_is_inactive' } }, { error: 'member_is_inactive' }],
    [{ status: 'failure', data: { cause: 'unknown' } }, { error: 'unknown' }],
    [
      { status: 'success', data: { eligible: true, insurance, message: 'company_not_available', secondary_insurance_eligible: true } },
      { supported: { primary: false }, insurance: { primary: insurance }, eligibility: { primary: true, secondary: true } },
    ],
    [
      { status: 'success', data: { eligible: false, insurance } },
      { supported: { primary: true }, insurance: { primary: insurance }, eligibility: { primary: false, secondary: false } },
    ],
  ])('the coverage answer %j', async (body, expected) => {
    answer({ polling_token: '../a?' }, body);
    expect(await check()).toEqual(expected);
    expect(calls()).toEqual(['POST us_insurance/update_insurance_data', 'GET async_results/..%2Fa%3F']);
  });

  test('an insurer that stays silent is asked 60 times with a second between', async () => {
    vi.useFakeTimers();
    answer({ polling_token: 'a' }, { status: 'processing' });
    const startedAt = Date.now();
    const outcome = check().catch((error: unknown) => error);
    await vi.runAllTimersAsync();
    expect(await outcome).toMatchObject({ name: 'TimeoutError', isTransient: true });
    expect(calls()).toHaveLength(61);
    expect(Date.now() - startedAt).toBe(59_000); // none after the last
  });

  test.each([
    [{ data: 'internal error' }, 'UnexpectedStatus'],
    [{ status: 'success', data: { eligible: 'yes', message: 'a' } }, 'UnexpectedResponse'],
  ])('the unusable coverage answer %j', async (body, name) => {
    answer({ polling_token: 'a' }, body);
    await expect(check()).rejects.toMatchObject({ name, isTransient: false });
  });

  test('insurers come by name, whatever its letters', async () => {
    const insurer = { copay_consent: false, eligibility_check_id: 'x', medicare: false };
    answer([
      { ...insurer, id: 1, name: 'beta' },
      { ...insurer, id: 2, name: 'Alpha' },
    ]);
    expect((await fetchUSHealthPlanProviders(api, '12345')).map(({ name }) => name)).toEqual(['Alpha', 'beta']);
    expect(calls()).toEqual(['GET us_insurance/potential_payers?zip_code=12345&filter=recommended']);
  });

  test('a clinic that the server refuses does not pass as saved', async () => {
    answer(404, 422);
    expect(await providerGroupProfile(api, 3)).toBeNull();
    await expect(addProviderGroupIntoUser(api, 3, 9)).rejects.toMatchObject({ status: 422 });
  });
});

describe('voice calls', () => {
  test('a call that is no longer known is no failure, a failing server may be asked again', async () => {
    answer(404, 404, 503);
    expect(await getVoiceCallById(api, '9')).toBeNull();
    expect(await getLastVoiceCall(api)).toBeNull();
    await expect(getLastVoiceCall(api)).rejects.toMatchObject({ isTransient: true });
  });

  test('no call starts without a token', async () => {
    answer({ token: '' });
    await expect(getTwilioToken(api, 'a')).rejects.toBeInstanceOf(AsyncError);
  });
});

describe('treatment', () => {
  test('activities are completed where their type belongs', async () => {
    answer({});
    await completeActivityHelper(api, 3, { id: 7, type: 'functional_test' }, { functionality: { repetitions: 4 } });
    await completeActivityHelper(api, 3, { id: 7, type: 'exercise' });
    expect(calls()).toEqual(['PUT patients/3/activities/7', 'PUT patients/3/exercises/7']);
  });

  test('joints that the server does not offer may be missing, the usual six may not', async () => {
    const joints = { hip: true, knee: true, lower_back: true, hand: false, shoulder: false, neck: false };
    answer(joints, { ...joints, neck: undefined });
    expect(await fetchAvailablePainfulJoints(api, 3, false)).toEqual(joints);
    expect(calls()).toEqual(['GET patients/3/available_painful_joints?additional_joints=false']);
    await expect(fetchAvailablePainfulJoints(api, 3, true)).rejects.toBeInstanceOf(AsyncError);
  });
});

describe('onboarding', () => {
  test('answers never replace what every part of the record is sent with', async () => {
    answer({});
    await patientOnboarding2(api, 'UK', 'en-GB', { gender: 'female', country_code: 'SE' });
    expect(received[0]?.body).toEqual({ gender: 'female', omit_therapist_assignment: true, country_code: 'GB', language_code: 'en' });
  });

  test('attribution ids that cannot be had are left out', async () => {
    answer({});
    await patientOnboardingSetAdjustIds(api, 'SE', 'sv-SE');
    expect(received[0]?.body).toMatchObject({ onboarding_device_type: 'web', adjust_device_id: expect.any(String) as string });
    expect(received[0]?.body).not.toHaveProperty('adjust_adid');
  });

  test('no wish for the first call is sent as null', async () => {
    answer({});
    await patientOnboardingSuggestKickoffAppointment(api, null);
    expect(received[0]?.body).toEqual({ suggested_kickoff_message: null });
  });

  test('payers of an unknown kind are dropped, public ones come first', async () => {
    const payer = (name: string, category: string) => ({ id: 1, name, category });
    answer([
      payer('D', 'private_sector'),
      payer('C', 'private_sector'),
      payer('X', 'other'),
      payer('B', 'public_sector'),
      payer('A', 'public_sector'),
    ]);
    const payers = await fetchPayers(api);
    expect(payers.map(({ name }) => name)).toEqual(['D', 'C', 'B', 'A']);
    expect(sortPayersByCategory(payers).map(({ name }) => name)).toEqual(['A', 'B', 'C', 'D']);
  });

  test('no physiotherapist is an error by name', async () => {
    answer({ therapist_id: null });
    await expect(assignTherapist(api, 3)).rejects.toMatchObject({ message: 'bad assignTherapist response' });
  });

  test('a refused sign-up leaves the form open, and tells whether the account exists', async () => {
    const onSignedUp = vi.fn();
    const run = () => signUpAndSignIn(api, 'a@b.se', 'secret', 'SE', onSignedUp);
    answer({ success: false, error: 'address taken' });
    await expect(run()).rejects.toMatchObject({ message: 'Sign up unsuccessfull, error: address taken', isTransient: false });
    expect(onSignedUp).not.toHaveBeenCalled();

    answer({ success: true }, 401);
    await expect(run()).rejects.toMatchObject({ message: 'Sign up unsuccessfull, error: ', isTransient: false });
    expect(onSignedUp).toHaveBeenCalledOnce();
  });
});
