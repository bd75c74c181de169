import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { clearStorage } from '@/core/storage/storage';

import { openApp } from '../../test/openApp';
import { playServer } from '../../test/playServer';

afterEach(() => {
  vi.restoreAllMocks();
  return clearStorage();
});

/** The patient turns to another app, and comes back. */
function leaveAndReturn() {
  for (const state of ['hidden', 'visible'] as const) {
    vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    fireEvent(document, new Event('visibilitychange'));
  }
}

function seesOnlyTheirEntry() {
  screen.getByDisplayValue('stol');
  expect(screen.queryByRole('dialog')).toBeNull();
}

test.each([
  ['GET /api/me', 404, 'leaves what is being typed', seesOnlyTheirEntry],
  ['GET stripe/subscriptions', 500, 'leaves what is being typed', seesOnlyTheirEntry],
  ['GET /api/me', 426, 'leads to the update screen', () => screen.findByText('Dags att uppdatera appen')],
] as const)('%s answering %i, when the patient comes back, %s', async (request, status, _what, findIt) => {
  const server = playServer();
  const patient = await openApp(server, 'selfcare', 'ActivityLibrary');
  await patient.type('Sök', 'stol');
  const asked = server.received(request).length;
  server.answer(request, status);
  leaveAndReturn();
  await waitFor(() => expect(server.received(request).length).toBeGreaterThan(asked));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  await findIt();
});

test('an account that could not be read is read again at the next return', async () => {
  const server = playServer();
  await openApp(server, 'today', 'Home');
  const reads = () => server.received('GET /api/me').length;
  for (const status of [503, 404]) {
    const before = reads();
    server.answer('GET /api/me', status);
    leaveAndReturn();
    await waitFor(() => expect(reads()).toBeGreaterThan(before));
    await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  }
});

test('a read that finds the sign-in expired tells so, once', async () => {
  const server = playServer();
  await openApp(server, 'today', 'Home');
  server.answer('GET appointments/current', 401);
  leaveAndReturn();
  await screen.findByText('Du har loggats ut');
  expect(server.received('GET appointments/current').filter(({ status }) => status === 401)).toHaveLength(1);
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(screen.getAllByText('Du har loggats ut')).toHaveLength(1);
});
