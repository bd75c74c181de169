import { fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { experiments } from '@/platform/experiments';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

/** Without exercises last week no summary of it opens over Today. */
const quiet = { 'GET activities/stats': { stats: { last_week: null, current_week: null } } };

test('the activity that a notification asked for opens once, also one that is newer than the lists at hand', async () => {
  const server = playServer(quiet);
  const answer = { activities: [], yesterdays_exercises: [], todays_exercises: [], health_questionnaires: [] };
  const rule = { path: '/web/patients/*/activities/current', answer, times: 1 };
  await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(rule) });
  const params = { screen: 'Activities', params: { openActivity: { type: 'self_care' } } } as const;
  const patient = await openApp(server, 'locked', 'Home', params);

  await screen.findByRole('button', { name: 'Stäng' });
  server.world.account(121)?.plan.items.pop(); // the lists that come next differ
  await patient.press('Stäng');

  await waitFor(() => expect(server.received('GET activities/current')).toHaveLength(3)); // Today is back, and looked for news
  await screen.findByRole('heading', { name: 'Hej, Ulf' });
  expect(screen.queryByRole('button', { name: 'Stäng' })).toBeNull();
});

test('a pause that grew longer meanwhile tells its new end when the patient comes back, and once it is over the new day comes', async () => {
  const server = playServer(quiet);
  await openApp(server, 'paused', 'Home');
  const user = server.world.byEmail('paused@example.com')?.user;
  const comeBack = () => fireEvent(document, new Event('visibilitychange'));
  if (user?.treatment_pause) user.treatment_pause.ends_at = '2039-05-04T12:00:00Z';
  comeBack();
  await screen.findByText(/2039/);

  expect(server.received('GET activities/current')).toHaveLength(1);
  if (user) user.treatment_pause = null;
  comeBack();
  await waitFor(() => expect(server.received('GET activities/current')).toHaveLength(2));
  await screen.findByRole('heading', { name: /^Hej/ });
});

test('a failed payment is made up for with the saved card, once', async () => {
  const server = playServer(quiet);
  await openApp(server, 'unpaid', 'Home');

  await userEvent.setup().dblClick(await screen.findByRole('link', { name: 'Betala nu' }));

  await waitFor(() => expect(screen.queryByRole('link')).toBeNull());
  expect(server.received('POST /card/confirm_payment')).toHaveLength(1);
});

test('experiments take the early offer of self-care away and offer to invite a friend, also where they come after the plan', async () => {
  const variants = { premium_heads_up_activity: 'variant_1', invite_a_friend: 'variant_1' };
  const server = playServer({ ...quiet, 'GET /stand-in/experiments': variants });
  const plan = server.world.account(120)?.plan;
  const offer = plan?.items.find(({ type }) => type === 'self_care_activation');
  if (offer) offer.required = false;
  if (plan) plan.week.week_number = 6;
  const isReady = vi.spyOn(experiments, 'isReady').mockReturnValue(false);
  await openApp(server, 'offer', 'Home');
  await screen.findByText('Korvana Premium');

  isReady.mockRestore();
  for (const name of ['Meddelanden', 'I dag']) fireEvent.click(screen.getByRole('tab', { name }));

  await waitFor(() => expect(screen.queryByText('Korvana Premium')).toBeNull());
  await screen.findByTestId('inviteAFriendCard');
});
