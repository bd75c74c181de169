import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { storeAnswer } from '@/core/health-questions/answers';
import { Tag } from '@/core/health-questions/tag';
import { go, type Navigation } from '@/core/navigation/go';
import { clearStorage } from '@/core/storage/storage';
import { analytics } from '@/platform/analytics';

import { openApp, openFirstScreen, rememberSignIn } from '../../test/openApp';
import { playServer } from '../../test/playServer';
import type { OnboardingStack } from './onboardingStack';

afterEach(clearStorage);

type Server = ReturnType<typeof playServer>;

/** Opens a step with the welcome page below it, or Today for who has signed up. */
async function openStep(server: Server, patient: string, step: keyof OnboardingStack) {
  await rememberSignIn(server, patient);
  let navigation: Navigation | undefined;
  const user = await openFirstScreen(container => (navigation = container));
  await waitFor(() => screen.queryByTestId('welcomeScreen') ?? screen.getAllByRole('tab', { hidden: true }));
  act(() => navigation && go(navigation, 'Onboarding', { screen: step } as { screen: 'PhysioCall' }));
  const openToday = () => act(() => navigation?.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'Main' }] })));
  return { user, openToday, press: async (name: string | RegExp) => user.click(await screen.findByRole('button', { name })) };
}

test('offline, the missing physiotherapist is told once, tried for again in silence, and then on demand', async () => {
  const server = playServer({ 'PUT assign_therapist': 0 });
  const { press } = await openStep(server, 'new', 'PhysioIntro');
  await press('OK');
  await waitFor(() => expect(server.received('PUT assign_therapist')).toHaveLength(2));
  await screen.findByRole('button', { name: 'Försök igen' });
  expect(screen.queryByRole('dialog')).toBeNull();

  await server.request('/dev/rules', { method: 'DELETE' });
  await press('Försök igen');
  await screen.findByRole('heading', { name: 'Maria Lind' });
  expect(server.received('PUT assign_therapist')).toHaveLength(3);
});

test('the wish for the call outlives a change of mind and a failure, and goes out only with "no"', async () => {
  storeAnswer(Tag.SEEK_HELP_FOR, 'knee');
  storeAnswer(Tag.MOST_PAINFUL_JOINT, 'left_knee');
  const server = playServer();
  const { user, press } = await openStep(server, 'new', 'PhysioCall');
  const finish = () => press('Boka ett samtal');
  const choose = async (answer: RegExp) => user.click(await screen.findByRole('radio', { name: answer }));

  await finish();
  await screen.findByText('Välj ett av svaren.');
  await choose(/^Nej/);
  expect(screen.queryByText('Välj ett av svaren.')).toBeNull();
  await finish();
  await screen.findByText('Berätta när vi kan ringa dig.');
  await user.type(screen.getByPlaceholderText('När kan vi ringa dig?'), ' Tisdag ');
  await choose(/^Ja/);
  await choose(/^Nej/);
  expect(screen.getByPlaceholderText('När kan vi ringa dig?')).toHaveProperty('value', ' Tisdag ');
  await choose(/^Ja/);

  server.answer('POST patient_onboarding/suggest_kickoff_appointment', [500, 200]);
  await finish();
  await press('OK');
  await finish();
  await screen.findByRole('heading', { name: 'Nu är du registrerad' });
  const wishes = server.received('POST patient_onboarding/suggest_kickoff_appointment');
  expect(wishes.map(({ body }) => body)).toEqual([{ suggested_kickoff_message: null }, { suggested_kickoff_message: null }]);
  const [first, second] = server.received('PUT patient_onboarding');
  expect(second?.body).toEqual(first?.body);
  expect(second?.body).toMatchObject({ most_painful_joint: 'left_knee' });
});

test('who has signed up is told so and comes in, also when reading the patient anew fails', async () => {
  const server = playServer();
  const { user, press } = await openStep(server, 'new', 'PhysioCall');
  await user.click(await screen.findByRole('radio', { name: /^Ja/ }));
  server.answer('GET /api/me', 500);
  await press('Boka ett samtal');
  await screen.findByRole('heading', { name: 'Nu är du registrerad' });
  expect(screen.queryByRole('dialog')).toBeNull();

  await press('OK');
  const again = await screen.findByRole('button', { name: 'Försök igen' });
  await server.request('/dev/rules', { method: 'DELETE' });
  await user.click(again);
  await screen.findByText('Hej, Hugo');
  expect(server.received('POST patient_onboarding/suggest_kickoff_appointment')).toHaveLength(1);
});

test('an onboarding that was completed on another device leads into the app', async () => {
  const server = playServer();
  await openStep(server, 'dropin', 'PhysioCall'); // "new" has completed it here above
  const patient = server.world.byEmail('dropin@example.com');
  if (patient) patient.user.state = 'in_introduction';
  fireEvent(document, new Event('visibilitychange'));
  await screen.findByRole('tab', { name: 'I dag' });
});

test('completed there while an answer is on its way from here, it leads into the app afterwards', async () => {
  const server = playServer();
  const patient = server.world.byEmail('payer34@example.com');
  if (patient) patient.user.payer = { id: 1, name: 'A former one', category: 'public_sector' };
  const { press } = await openStep(server, 'payer34', 'PayerSelection');
  if (patient) patient.user.state = 'in_introduction';
  await press('Region Norrvik'); // the patient is read anew with it
  await screen.findByRole('tab', { name: 'I dag' });
});

const offer = { drop_in_call_feature_enabled: true, drop_in_call_available: true, session: null };
const session = { id: 1, patient_id: 112, created_at: '2024-05-03T09:15:00+02:00' };

test.each([
  { what: 'nobody who could call', answer: { ...offer, drop_in_call_available: false } },
  { what: 'an offer that cannot be read', answer: { ...offer, session: { state: 'postponed' } } },
  { what: 'a refused question', answer: 500 },
])('$what leads to the physiotherapist without a word', async ({ answer }) => {
  const server = playServer({ 'GET drop_in_call_status_push': answer });
  await openStep(server, 'dropin', 'DropInCall');
  await screen.findByRole('heading', { name: 'Maria Lind' });
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a call that cannot be arranged is booked instead', async () => {
  const server = playServer({ 'POST patient_onboarding/complete': 500 });
  const { press } = await openStep(server, 'dropin', 'DropInCall');
  await press(/^Ja, ring mig nu/);
  await screen.findByRole('heading', { name: 'Vi kan inte ringa dig just nu' });
  expect(server.received('PUT assign_therapist')[0]?.body).toEqual({ drop_in_call: true });
  await press('Fortsätt');
  await screen.findByRole('heading', { name: 'Maria Lind' });
});

test('nobody is told that a call cannot come because one answer on the way to it was lost', async () => {
  const { press } = await openStep(playServer({ 'POST patient_onboarding/complete': [0, 200] }), 'dropin', 'DropInCall');
  await press(/^Ja, ring mig nu/);
  await screen.findByRole('heading', { name: /ringer dig snart/ });
});

test.each([
  { state: 'in_review', says: /läser dina svar/ },
  { state: 'canceled', says: /Skriv i Meddelanden när du kan/, isExamined: true },
  { state: 'canceled', says: /Meddelanden öppnas när du har gjort den fysiska undersökningen/ },
])('Today tells of a first call that is $state, and leads to no closed chat', async ({ state, says, isExamined = false }) => {
  const server = playServer({ 'GET drop_in_call_status_push': { ...offer, session: { ...session, state } } });
  const patient = server.world.byEmail('intro@example.com');
  if (patient) patient.user.patient_profile.physical_examination_pending = !isExamined;
  await openApp(server, 'intro', 'Home');
  await screen.findByText(says);
  const link = screen.queryByRole('link', { name: 'Gå till Meddelanden' });
  expect(link !== null).toBe(isExamined);
  if (!link) return;
  act(() => link.click());
  await waitFor(() => expect(screen.queryByText('Ditt startsamtal')).toBeNull());
});

test('a new appointment takes the place of a first call that could not come', async () => {
  const server = playServer({ 'GET drop_in_call_status_push': { ...offer, session: { ...session, state: 'canceled' } } });
  await server.request('/dev/patients/112/appointments', { method: 'POST', headers: { 'content-type': 'application/json' }, body: '{}' });
  await openApp(server, 'intro', 'Home');
  await screen.findByTestId('appointmentCard');
  expect(screen.queryByText('Ditt startsamtal')).toBeNull();
});

test('Today tells of the call that was taken just now, although the offer knew of none', async () => {
  const server = playServer({ 'GET drop_in_call_status_push': offer });
  const { openToday } = await openStep(server, 'intro', 'DropInCall');
  await screen.findByRole('button', { name: /^Ja, ring mig nu/ });

  server.answer('GET drop_in_call_status_push', { ...offer, session: { ...session, state: 'claimed' } });
  openToday();
  await screen.findByText(/läser dina svar/);
});

test('a call is rated with stars, a comment or both', async () => {
  const track = vi.spyOn(analytics, 'track');
  const { press, type } = await openApp(playServer(), 'intro', 'CallRating');
  expect(await screen.findByRole('button', { name: 'Skicka' })).toHaveProperty('disabled', true);
  await type('Vad kan vi göra bättre? (valfritt)', 'Bra samtal');
  await press('Skicka');
  await screen.findByText('Tack');
  act(() => screen.getAllByRole('button', { name: 'Stäng' }).at(-1)?.click());
  const rated = track.mock.calls.filter(([name]) => name.startsWith('Dropin call rating'));
  expect(rated).toEqual([
    ['Dropin call rating submitted', { comment: 'Bra samtal', platform: 'mobile-app' }],
    ['Dropin call rating done', { platform: 'mobile-app' }],
  ]);
});
