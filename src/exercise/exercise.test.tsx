import { fireEvent, screen, waitFor } from '@testing-library/react';

import { openApp } from '../../test/openApp.tsx';
import { playServer } from '../../test/playServer.ts';

test('an exercise that is opened again while it is being saved is sent once', async () => {
  const server = playServer({ 'GET activities/stats': { stats: { last_week: null, current_week: null } } });
  const slow = { method: 'PUT', path: '/web/patients/*/exercises/*', delay_ms: 4000 };
  await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(slow) });
  const { press } = await openApp(server, 'today', 'Home');
  const card = /Res dig från en stol/;
  await press(card);
  await press('Fortsätt');
  fireEvent.click(await screen.findByRole('radio', { name: 'Lagom' }));
  await press('Klar');
  await press('Stäng');

  await press(card);
  await press('Fortsätt');
  await press('Klar');

  await screen.findByRole('status');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Klar' })).toBeNull());
  expect(server.received('PUT exercises/*')).toHaveLength(1);
});
