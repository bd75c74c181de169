import { answer, api, calls } from '../../../test/plainApi.ts';
import { AsyncError } from '../errors';
import { fetchUSInsurance, getUsInsuranceEligibleData, updateUSInsuranceData } from './insurance';
import { fetchUSHealthPlanProviders } from './insurers';

const insurance = { status: 'eligible', copay_consent: true, insurance_company_name: 'Alpha', member_id: '7', secondary_payer: null };

afterEach(() => vi.useRealTimers());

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

test('lost answers and a failing server do not end the check, and a silent line ends it within three minutes', async () => {
  vi.useFakeTimers();
  const lost = () => Promise.reject(new TypeError('Failed to fetch'));
  answer({ polling_token: 'a' }, 502, lost, { status: 'processing' }, { status: 'failure', data: { cause: 'unknown' } });
  const outcome = check();
  await vi.runAllTimersAsync();
  expect(await outcome).toEqual({ error: 'unknown' });

  answer({ polling_token: 'a' }, () => new Promise(() => undefined));
  const startedAt = Date.now();
  const silence = check().catch((error: unknown) => error);
  await vi.runAllTimersAsync();
  expect(await silence).toMatchObject({ name: 'TimeoutError' });
  expect(Date.now() - startedAt).toBeLessThanOrEqual(180_000);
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
