import { act, screen } from '@testing-library/react';

import { go, type Navigation } from '@/core/navigation/go';
import { clearStorage } from '@/core/storage/storage';
import type { OnboardingStack } from '@/onboarding/routes';

import { openFirstScreen, rememberSignIn } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

afterEach(clearStorage);

/** Opens the choice of the insurer with the welcome page below it. */
async function openChoice(answers?: Parameters<typeof playServer>[0]) {
  vi.stubGlobal('platformSettings', { BUILD_FOR_MARKET: 'US' });
  const server = playServer(answers);
  await rememberSignIn(server, 'us-new');
  let navigation: Navigation | undefined;
  const user = await openFirstScreen(container => (navigation = container));
  await screen.findByTestId('welcomeUSScreen');
  const screenParams: { screen: keyof OnboardingStack } = { screen: 'PrimaryInsurance' };
  act(() => navigation && go(navigation, 'Onboarding', screenParams as { screen: 'PrimaryInsurance' }));
  /** What has been asked of the server, by the last part of its path, but for the regular look for calls, which comes at any moment. */
  async function requests() {
    const received = (await (await server.request('/dev/requests?patient=139')).json()) as { method: string; path: string }[];
    return received.map(({ method, path }) => `${method} ${path.split('/').at(-1)}`).filter(request => request !== 'GET last_call');
  }
  return { server, requests, press: async (name: string) => user.click(await screen.findByRole('button', { name })) };
}

const paid = ['GET recommended_plan', 'POST subscriptions', 'PUT assign_therapist'];

test.each([
  { choice: 'Alder Health', calls: ['POST 1', 'PUT update_primary_insurance', 'GET 1', 'PUT assign_therapist'] },
  { choice: 'Fir Health', calls: ['POST 183', ...paid, 'GET 183', 'PUT update_primary_insurance'] },
  { choice: 'I don’t have insurance', calls: paid },
])('"$choice" leads to the physiotherapist without a trial', async ({ choice, calls }) => {
  const { press, requests } = await openChoice();
  await screen.findByRole('button', { name: choice });
  const before = (await requests()).length;
  await press(choice);
  await screen.findByRole('heading', { name: 'Maria Lind' });
  expect((await requests()).slice(before, before + calls.length)).toEqual(calls);
  expect(await requests()).not.toContain('PUT activate');
});

test('without a list of insurers the patient is told, and can fetch it again or go on without insurance', async () => {
  const { server, press } = await openChoice({ 'GET us_insurance/potential_payers': 500 });
  await press('OK');
  await screen.findByRole('button', { name: 'I don’t have insurance' });
  await press('See all insurers');
  await server.request('/dev/rules', { method: 'DELETE' });
  await press('Try again');
  await screen.findByRole('button', { name: 'Grove Medicare' });
});
