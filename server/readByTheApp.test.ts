import { getActivities } from '@/core/activities/currentActivities';
import { getAppointmentByID } from '@/core/appointments/appointment';
import { fetchUSInsurance, updateUSInsuranceData } from '@/core/insurance/insurance';
import {
  fetchUSHealthPlanProviders,
  getUSHealthPlanProviderById,
  updatePrimaryInsurance,
  verifyUSHealthPlan,
} from '@/core/insurance/insurers';
import { functionalReportData, painReportData } from '@/profile/me/reports';
import { getCurrentGoal } from '@/profile/goals/requests';
import { fetchPayers } from '@/onboarding/payers';
import { addProviderGroupIntoUser, providerGroupProfile, providerGroups } from '@/core/user/providerGroups';
import { fetchAvailableJoints, fetchAvailablePainfulJoints } from '@/core/treatment/availableJoints';
import { getLastVideoCall, getLastVoiceCall, getTwilioToken, getVoiceCallById } from '@/care-team/calls/requests';
import { configureApi } from '@/core/server/api';
import { fetchActiveTherapist } from '@/core/treatment/activeTherapist';
import { fetchUser, updateUser } from '@/core/user/requests';

import { playServer } from '../test/playServer';

vi.mock('@/core/timeout', () => ({ timeout: async () => {} })); // insurers are asked again at once

const appInfoHeaders = {
  'kv-app-name': 'patient-app-native',
  'kv-app-build-number': '1',
  'kv-app-version': '1.0.0',
  'kv-app-platform': 'web',
  'kv-app-market': 'SE',
  'kv-app-hcp-label': 'empty',
};
const origin = 'http://localhost:3000';

const apiOf = (authHeaders: { Authorization: string }) =>
  configureApi({ authHeaders, appInfoHeaders, api_root: `${origin}/web`, api_v2_root: `${origin}/api`, auth_api_root: `${origin}/auth` });

test('the app can read every seeded patient', async () => {
  const server = playServer();
  for (const { id, plan, appointments, user } of server.world.accounts.values()) {
    const { authHeaders } = server.signIn(id);
    const api = apiOf(authHeaders);
    expect((await fetchUser(api)).id).toBe(id);
    const now = `${new Date().toISOString().slice(0, 19)}+00:00`;
    const read = await getActivities(api, id, now, 'sv-SE');
    const sent = await (await server.request(`/web/patients/${id}/activities/current`, { headers: { ...authHeaders } })).json();
    // The app leaves out what it cannot read.
    expect(Object.values(read).flat().length).toBe(Object.values(sent).flat().length);
    expect(plan.items.length).toBeGreaterThanOrEqual(Object.values(sent).flat().length);
    if (user.patient_profile.therapist_id) await fetchActiveTherapist(api, id);
    for (const appointment of appointments) await getAppointmentByID(api, id, appointment.id);
    await fetchAvailableJoints(api, id);
    await fetchAvailablePainfulJoints(api, id, true);
    await painReportData(api, id);
    await functionalReportData(api, id);
    await getCurrentGoal(api, id);
    await getLastVideoCall(api);
    await getLastVoiceCall(api);
    await fetchUSInsurance(api, id);
    await fetchUSHealthPlanProviders(api);
    expect((await fetchPayers(api)).length).toBeGreaterThan(1);
  }
});

test('a US patient chooses a clinic and an insurer, and is told what the insurer covers', async () => {
  const server = playServer();
  const api = apiOf(server.signIn('us-clinic').authHeaders);
  const user = await fetchUser(api);

  const [clinic] = await providerGroups(api, user.id);
  await addProviderGroupIntoUser(api, user.id, clinic?.id ?? 0);
  expect((await providerGroupProfile(api, user.id))?.us_provider_group_clinic?.name).toBe(clinic?.name);

  const [first] = await fetchUSHealthPlanProviders(api, '22201');
  const insurer = await getUSHealthPlanProviderById(api, first?.id ?? 0);
  expect(await verifyUSHealthPlan({ api, patientId: user.id, payerId: insurer.id })).toMatchObject({ supported: true });
  expect(await updatePrimaryInsurance(api, user.id, insurer.id)).toBeGreaterThan(0);
  const covered = await updateUSInsuranceData(api, user, { insurance_company_id: insurer.id, member_id: 'KV1234567' });
  expect(covered).toMatchObject({ eligibility: { primary: true } });
  expect(await fetchUSInsurance(api, user.id)).toMatchObject({ status: 'eligible' });
});

test('a changed record comes back whole, and a call can be answered', async () => {
  const server = playServer();
  const api = apiOf(server.signIn('today').authHeaders);
  const { id } = await fetchUser(api);
  expect(await updateUser(api, id, { preferred_name: 'Asta' })).toMatchObject({ id, preferred_name: 'Asta' });

  await server.request(`/dev/patients/${id}/calls`, { method: 'POST', body: '{"kind":"voice"}' });
  const call = await getLastVoiceCall(api);
  expect(await getVoiceCallById(api, call?.callId ?? 0)).toEqual(call);
  expect((await getTwilioToken(api, call?.callIdentifier ?? '')).token).toBeTruthy();
});
