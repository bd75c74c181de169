import { screen, waitFor, within } from '@testing-library/react';

import { openApp } from '../../test/openApp';
import { playServer } from '../../test/playServer';

const titles = () =>
  within(screen.getByTestId('activityLibraryList'))
    .getAllByRole('button')
    .map(card => card.textContent);

test('the library can be tried again, lists exercises by title and finds them by any part of it', async () => {
  const server = playServer();
  const { authHeaders } = server.signIn('today');
  const id = server.world.byEmail('today@example.com')?.user.id;
  const library = await server.request(`/web/patients/${id}/activity_library?locale=sv-SE`, { headers: authHeaders });
  server.answer('GET activity_library', 500);

  const patient = await openApp(server, 'today', 'ActivityLibrary');
  await screen.findByTestId('tryAgain');
  server.answer('GET activity_library', (await library.json()) as object);
  await patient.press('Försök igen');

  await screen.findByTestId('activityLibraryList');
  const all = titles();
  expect(all.length).toBeGreaterThan(2);
  expect(all).toEqual(all.toSorted((a, b) => String(a).localeCompare(String(b), 'sv')));

  await patient.press('Sök');
  await patient.type('Sök', 'STOL');
  await waitFor(() => expect(titles()).toEqual([expect.stringContaining('Res dig från en stol')]));

  await patient.type('Sök', 'x');
  await screen.findByText('Sökningen gav inga övningar');
});
