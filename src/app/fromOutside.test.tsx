import { act, screen, waitFor } from '@testing-library/react';

import { clearStorage } from '@/core/storage/storage';

import { openApp } from '../../test/openApp';
import { playServer } from '../../test/playServer';

vi.stubGlobal('platformSettings', { DEBUG_INFO: 'true' });
afterEach(clearStorage);

interface Steered {
  push: { open(data?: Record<string, string>): void };
  links: { arrive(address: string): void };
}
const outside = () => globalThis.platform as unknown as Steered;
const openTab = () => screen.getByRole('tab', { selected: true }).textContent;
const follow = (fragment: string) => outside().links.arrive(`https://app.example.com/${fragment}`);

test.each([
  { patient: 'hip', first: 'I dag' },
  { patient: 'explore', first: 'I dag' },
  { patient: 'paused', first: 'I dag' },
])('messages and links lead the patient "$patient" to the right tab, unknown ones nowhere', async ({ patient, first }) => {
  await openApp(playServer(), patient, 'Home');
  const leadsTo = async (come: () => void, tab: string) => {
    act(come);
    await waitFor(() => expect(openTab()).toBe(tab));
  };

  await leadsTo(() => outside().push.open({ type: 'new_message' }), 'Meddelanden');
  act(() => {
    for (const data of [undefined, { type: 'constructor' }]) outside().push.open(data);
    for (const fragment of ['#/Debug', '#/page/elsewhere', '?product=%E0%A4%A#/']) follow(fragment);
    outside().links.arrive('http://');
  });
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(openTab()).toBe('Meddelanden');

  await leadsTo(() => outside().push.open({ type: 'daily_reminder' }), first);
  await leadsTo(() => follow('#/app/profile'), 'Min sida');
  await leadsTo(() => follow('#/app/activities'), first);
  await leadsTo(() => follow('#/app/messages'), 'Meddelanden');
  await leadsTo(() => follow('#/app/groups'), 'Grupper');
});
