import { NetworkError } from '../errors';
import type { Api } from '../server/api';
import { UnexpectedResponse, UnexpectedStatus } from '../server/errors';
import { redact } from '../telemetry/redact';
import { fetchUser, updateUser } from './requests';

type Answers = Record<string, [status: number, body?: unknown]>;

const serve = (answers: Answers) => {
  const asked: string[] = [];
  const api: Api = async (path, _request, handler) => {
    asked.push(path);
    const [status, body] = answers[path] ?? [404];
    return handler({ status, text: async () => JSON.stringify(body ?? {}) });
  };
  return { api, asked };
};

const patient = (country: string, profile = {}) => ({
  id: 7,
  state: 'in_first_health_form',
  first_name: 'Ann',
  last_name: 'Lee',
  email: 'ann@example.com',
  patient_profile: {
    country,
    zip_code: '12345',
    phone_number: '5550100',
    therapist_id: 3,
    health_journal: { most_painful_location_id: 4 },
    ...profile,
  },
});
const clinics = [{ id: 1, name: 'North' }];
const profile = { patient_id: 7, us_provider_group_clinic: { name: 'South' } };
const clinicsPath = 'us_provider_group_clinics';
const profilePath = 'patients/7/us_provider_group_profile';

test.each<[string, object, Answers, object, number]>([
  ['from Sweden stays where the server says', patient('Sweden'), {}, { state: 'in_first_health_form' }, 1],
  ['from the US with all answers goes on to booking', patient('USA'), {}, { state: 'in_health_questions_completed' }, 1],
  [
    'without physiotherapist chooses a clinic',
    patient('USA', { therapist_id: null }),
    { [clinicsPath]: [200, clinics] },
    { state: 'in_primary_care_group' },
    3,
  ],
  [
    'whose profile names no clinic chooses one',
    patient('USA', { therapist_id: null }),
    { [clinicsPath]: [200, clinics], [profilePath]: [200, { patient_id: 7, us_provider_group_clinic: null }] },
    { state: 'in_primary_care_group' },
    3,
  ],
  [
    'with a clinic keeps it',
    patient('USA', { therapist_id: null }),
    { [clinicsPath]: [200, clinics], [profilePath]: [200, profile] },
    { state: 'in_first_health_form', provider_group_clinic: 'South' },
    3,
  ],
  [
    'without clinics around answers the questions',
    patient('USA', { therapist_id: null }),
    { [clinicsPath]: [200, []] },
    { state: 'in_first_health_form' },
    3,
  ],
])('a patient %s', async (_case, data, answers, expected, requests) => {
  const { api, asked } = serve({ me: [200, { data }], ...answers });
  expect(await fetchUser(api)).toMatchObject(expected);
  expect(asked).toHaveLength(requests);
});

test.each<[string, Answers, unknown, boolean]>([
  ['failing server', { me: [503] }, NetworkError, true],
  ['failing clinic look-up', { me: [200, { data: patient('USA', { therapist_id: null }) }], [clinicsPath]: [500] }, NetworkError, true],
  ['refusal', { me: [403] }, UnexpectedStatus, false],
  ['answer without a patient', { me: [200, { data: 5 }] }, UnexpectedResponse, false],
  ['patient without a profile', { me: [200, { data: { id: 7 } }] }, UnexpectedResponse, false],
  ['patient of an unknown country', { me: [200, { data: patient('Norway') }] }, UnexpectedResponse, false],
])('%s never ends in a plain error, nor in reports with the patient in them', async (_case, answers, ErrorClass, isTransient) => {
  const error = await fetchUser(serve(answers).api).catch((caught: unknown) => caught);
  expect(error).toMatchObject({ constructor: ErrorClass, isTransient });
  expect(JSON.stringify(redact(error))).not.toMatch(/Ann|Lee|Norway/);
});

test('a refused change never becomes the patient', async () => {
  const { api } = serve({ 'patients/7': [422, patient('Sweden')] });
  await expect(updateUser(api, 7, { first_name: '' })).rejects.toMatchObject({ constructor: UnexpectedStatus, status: 422 });
});
