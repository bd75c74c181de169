import { getActivities } from '@/core/activities/currentActivities';
import { getAppointmentByID } from '@/core/appointments/appointment';
import { fetchUSInsurance } from '@/core/requests/insurance';
import { fetchUSHealthPlanProviders } from '@/core/requests/insurers';
import { fetchPayers } from '@/core/requests/payers';
import { fetchAvailableJoints } from '@/core/requests/treatments';
import { configureApi } from '@/core/server/api';
import { fetchActiveTherapist } from '@/core/treatment/activeTherapist';
import { fetchUser } from '@/core/user/requests';

import { playServer } from '../test/playServer';

const appInfoHeaders = {
  'kv-app-name': 'patient-app-native',
  'kv-app-build-number': '1',
  'kv-app-version': '1.0.0',
  'kv-app-platform': 'web',
  'kv-app-market': 'SE',
  'kv-app-hcp-label': 'empty',
};
const origin = 'http://localhost:3000';

test('the app can read every seeded patient', async () => {
  const server = playServer();
  for (const { id, plan, appointments, user } of server.world.accounts.values()) {
    const { authHeaders } = server.signIn(id);
    const api = configureApi({
      authHeaders,
      appInfoHeaders,
      api_root: `${origin}/web`,
      api_v2_root: `${origin}/api`,
      auth_api_root: `${origin}/auth`,
    });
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
    await fetchUSInsurance(api, id);
    await fetchUSHealthPlanProviders(api);
    expect((await fetchPayers(api)).length).toBeGreaterThan(1);
  }
});
