import { playServer } from '../../../test/playServer';
import { sampleReports } from './sampleReports';

test.each(['knee', 'hip', 'back', 'hand', 'guided', 'neck'])('the server takes both sample reports of %s', async patient => {
  const server = playServer();
  const account = server.world.byEmail(`${patient}@example.com`);
  const location = account?.user.patient_profile.health_journal?.most_painful_location.location ?? '';
  const { authHeaders } = server.signIn(patient);

  async function send(collection: string, type: string, report: object | undefined) {
    const activity = account?.plan.items.find(item => item.type === type);
    const answer = await server.request(`/web/patients/${account?.user.id}/${collection}/${activity?.id}`, {
      method: 'PUT',
      headers: { ...authHeaders, 'Content-Type': 'application/json' },
      body: JSON.stringify(report),
    });
    return `${answer.status} ${await answer.text()}`;
  }
  expect(await send('w1_health_reports', 'w1_health_report', sampleReports.week1[location])).toMatch(/^200/);
  expect(await send('followup_health_reports', 'followup_health_report', sampleReports.followUp[location])).toMatch(/^200/);
});
