import { fireEvent, screen } from '@testing-library/react';

import { openApp } from '../../test/openApp';
import { playServer } from '../../test/playServer';

// So it is in a build for patients: whoever reads anything from it there ends in the crash view.
vi.mock('@/developer/routes', () => ({}));
vi.stubGlobal('platformSettings', { PRODUCTION: 'true', DEBUG_INFO: 'true' });

test('the app opens its screens without the developers’ tools', async () => {
  const server = playServer();
  const patient = server.world.byEmail('today@example.com')!;
  patient.user.patient_profile.feature_flags = ['TREATMENT_SWITCHING_ENABLED'];
  await openApp(server, patient.user.id, 'Settings');
  await screen.findByText('Hej, Astrid');
  fireEvent.click(await screen.findByTestId('closeSettings'));
  fireEvent.click(await screen.findByRole('tab', { name: /Min sida/ }));
  await screen.findByText('Behandlingsplan');
});
