import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { getAnswer } from '@/core/health-questions/answers';
import { Tag } from '@/core/health-questions/tag';
import { clearStorage } from '@/core/storage/storage';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

vi.stubGlobal('platformSettings', { DEBUG_INFO: 'true' });
afterEach(clearStorage);

const report = 'POST treatment_switching/initial_health_report';
const paidSwitch = 'POST treatment_switching/switch_treatment_programs';

const heading = (name: string | RegExp) => screen.findByRole('heading', { name });
const openMessages = () =>
  act(() => (globalThis.platform as unknown as { push: { open(data: object): void } }).push.open({ type: 'new_message' }));

test.each(['while', 'right after'])('who answers a message %s paying gets the new treatment, if at the second try', async when => {
  const server = playServer({ [report]: 200, [paidSwitch]: [500, 409] });
  const slowPayment = { method: 'PUT', path: '/web/stripe/change_subscription', delay_ms: 1000 };
  await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(slowPayment) });
  const patient = await openApp(server, 'selfcare', 'KvPremium', {
    screen: 'SelfCareAboutScreen',
    params: { isHeadsupActivity: false },
  });
  await patient.press('Fortsätt');
  await heading('Hur vill du fortsätta?');
  await patient.press('Fortsätt');
  await heading('Välj din prenumeration');
  await patient.press('Fortsätt');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Betala' })).toHaveProperty('disabled', false)); // the price is known
  await patient.press('Betala');
  if (when === 'while') openMessages();
  else await heading('Prenumerationen är uppgraderad');
  await waitFor(() => expect(server.received(paidSwitch)).toHaveLength(1)); // the app may be closed during the thanks
  openMessages();

  await patient.press('Försök igen');
  await heading('Välkommen till din nya behandling');
  expect(server.received(paidSwitch)).toHaveLength(2);
});

test('a health report that fails is told of, and the plan can be bought', async () => {
  const patient = await openApp(playServer({ [report]: 500 }), 'offer', 'KvPremium', {
    screen: 'SelfCareAboutScreen',
    params: { isHeadsupActivity: false },
  });
  await patient.press('Fortsätt');
  await screen.findByRole('dialog', { name: 'Något gick tyvärr fel' });
  await patient.press('OK');
  await heading('Välj din prenumeration');
});

test('a subscriber by the year is led to guided care, and may come back and look at the plans', async () => {
  const patient = await openApp(playServer(), 'yearly', 'KvPremium', { screen: 'KvPremiumChoosePremiumType' });
  await heading('Din behandlare, nära till hands');
  await screen.findAllByText('+149.92 kr/månad');
  act(() => history.back());
  await heading('Hur vill du fortsätta?');
  await patient.press('Fortsätt');
  await heading('Betalning');
});

test.each([
  ['before', 'yearly'],
  ['while they look at the price', 'selfcare'],
] as const)('whose plan has ended %s buys a new one, also before the service hears of the end', async (when, name) => {
  const server = playServer();
  const payments = server.world.byEmail(`${name}@example.com`)?.payments;
  const end = () => Object.assign(payments?.subscriptions[0] ?? {}, { status: 'canceled' });
  if (when === 'before') end();
  const patient = await openApp(server, name, 'KvPremium', { screen: 'GuidedCareAbout' });
  await heading('Din behandlare, nära till hands');
  await patient.press('Fortsätt');
  await heading('Välj din prenumeration');
  await patient.press('Fortsätt');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Betala' })).toHaveProperty('disabled', false));
  if (when !== 'before') {
    end();
    await patient.press('Betala'); // the difference to a plan that is none any more
    await patient.press('OK');
  }
  const list = { has_more: false, data: payments?.subscriptions };
  const lateList = { method: 'GET', path: '/web/stripe/subscriptions', answer: list, times: 0 };
  await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(lateList) });
  await patient.press('Betala');
  await heading('Prenumerationen är igång');
  expect(payments?.subscriptions.map(({ status }) => status)).toEqual(['active', 'canceled']);
  await server.request('/dev/rules', { method: 'DELETE' });
  await waitFor(() => expect(screen.queryByText('Prenumerationen är igång')).toBeNull());
  await waitFor(() => expect(screen.queryByText(/Betalningen gick inte igenom/)).toBeNull()); // on Today
});

test('prices that cannot be read are never shown as nothing', async () => {
  const server = playServer({ 'GET stripe/prices': { has_more: false, data: [{ id: 'price' }] } });
  await openApp(server, 'offer', 'KvPremium', { screen: 'KvPremiumChoosePremiumType' });
  await screen.findByRole('button', { name: 'Försök igen' });
  expect(screen.queryByText(/kr\/månad/)).toBeNull();
});

const choose = async (answer: string | RegExp) => fireEvent.click(await screen.findByRole('radio', { name: answer }));
const aboutTheRight = (joint: 'knä' | 'höft'): [question: string | RegExp, answer: string][] => [
  [/gör mest ont/, `Höger ${joint}`],
  [/diagnosen artros/, 'Ja'],
  [/när du rör på dig/, 'Ja'],
  ['Känns leden stel på morgonen?', 'Nej'],
  [/ett arbete där du ofta står/, 'Nej'],
  [/skadat/, 'Nej'],
  [/Hur ont har du/, '4'],
];
async function answerAll(replies: ReturnType<typeof aboutTheRight>) {
  for (const [question, answer] of replies) {
    await heading(question);
    await choose(answer);
  }
}
const answerAboutTheRight = (joint: 'knä' | 'höft') => answerAll(aboutTheRight(joint));

test('answers about one joint are not kept for another, but for another try when they could not be sent', async () => {
  const available = { hip: true, knee: true, lower_back: true, hand: true, shoulder: true, neck: true };
  const availableJoints = { available, current: { course_week: null, location: null }, previous: [] };
  const patient = await openApp(playServer({ 'GET premium_status': 500 }), 'explore', 'KvPremium', {
    screen: 'KvPremiumChooseTreatment',
    params: { availableJoints, isHeadsupActivity: false },
  });

  await choose('Axel');
  await patient.press('Fortsätt');
  await choose('Höger axel');
  await heading(/undersökt din högra axel/);
  await patient.press('Stäng');
  await choose('Knä');
  await patient.press('Fortsätt');
  await heading('Vilket knä gör mest ont?');
  expect(getAnswer(Tag.MOST_PAINFUL_JOINT)).toBeUndefined();

  await answerAboutTheRight('knä');
  await patient.press('Nästa');
  await screen.findByRole('dialog', { name: 'Något gick tyvärr fel' });
  await patient.press('OK');
  await patient.press('Stäng');
  await patient.press('Fortsätt');
  await heading(/Hur ont har du/);
  expect(screen.getByRole('radio', { name: '4', checked: true })).toBeTruthy();
});

test('a change to the other hip goes on where it could not be sent, and begins anew once the plan for it was turned down', async () => {
  const server = playServer({ 'GET premium_status': 500 });
  const patient = await openApp(server, 'switch', 'KvPremium', { screen: 'TSHealthQuestions' });
  await choose(/^Höft/);
  await answerAboutTheRight('höft');
  await patient.press('Nästa');
  await patient.press('OK');
  await patient.press('Stäng');
  await heading('Vad vill du ha hjälp med?');
  await patient.press('Stäng');
  await heading('Hej, Birger');

  fireEvent.click(screen.getByRole('tab', { name: 'Min sida' }));
  await patient.press(/^Byt/);
  await heading(/Hur ont har du/);
  await patient.press('Nästa');
  await patient.press('OK');
  server.answer('GET premium_status', { needs_premium: true });
  await patient.press('Nästa');
  await heading('Fortsätt må bättre med Premium');
  await patient.press('Stäng');
  await patient.press(/^Byt/);
  await heading('Vad vill du ha hjälp med?');
});

test('a change to the other hip whose answer was lost is made once, and the hip chosen again finds every answer', async () => {
  const server = playServer();
  const lost = { method: 'POST', path: '/web/patients/*/switch_treatment_programs', after: true, disconnect: true };
  await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(lost) });
  const patient = await openApp(server, 'switch', 'KvPremium', { screen: 'TSHealthQuestions' });
  await choose(/^Höft/);
  await answerAboutTheRight('höft');
  await patient.press('Nästa');
  await patient.press('OK');
  await patient.press('Stäng');
  await heading('Vad vill du ha hjälp med?');
  await choose(/^Höft/);
  await heading(/Hur ont har du/);
  await patient.press('Nästa');
  await heading('Välkommen till din nya behandling');
  expect(server.received('POST switch_treatment_programs')).toHaveLength(1);
});

test('whose change was made without an answer, and who then corrects the side, gets the treatment for that side', async () => {
  const server = playServer();
  const lost = { method: 'POST', path: '/web/patients/*/switch_treatment_programs', after: true, disconnect: true };
  await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(lost) });
  const patient = await openApp(server, 'switch', 'KvPremium', { screen: 'TSHealthQuestions' });
  await choose(/^Knä/);
  await answerAll(aboutTheRight('knä'));
  await patient.press('Nästa');
  await patient.press('OK');
  for (const [question] of aboutTheRight('knä').slice(0, -1).reverse()) {
    await patient.press('Tillbaka');
    await heading(question);
  }
  await choose('Vänster knä');
  await answerAll(aboutTheRight('knä').slice(1));
  await patient.press('Nästa');
  await heading('Välkommen till din nya behandling');
  const sent = server.received('POST switch_treatment_programs').map(({ body }) => body);
  expect(sent).toMatchObject([{ most_painful_joint: 'right_knee' }, { most_painful_joint: 'left_knee' }]);
});

test('answers that arrived, although the patient was told otherwise, do not stand in the way of the next change', async () => {
  const server = playServer();
  const lost = { method: 'POST', path: '/web/patients/*/switch_treatment_programs', after: true, disconnect: true };
  await server.request('/dev/rules', { method: 'POST', body: JSON.stringify(lost) });
  await server.request('/dev/patients/128', { method: 'PATCH', body: JSON.stringify({ week: { week_number: 5, day: 2 } }) });
  const patient = await openApp(server, 'switch', 'KvPremium', { screen: 'TSHealthQuestions' });
  await choose(/^Knä/);
  await answerAboutTheRight('knä');
  await patient.press('Nästa');
  await patient.press('OK');
  await patient.press('Stäng');
  await heading('Vad vill du ha hjälp med?');
  await patient.press('Stäng');

  const reads = server.received('GET /api/me').length;
  fireEvent(document, new Event('visibilitychange')); // the patient comes back to the app
  await waitFor(() => expect(server.received('GET /api/me').length).toBeGreaterThan(reads));
  fireEvent.click(screen.getByRole('tab', { name: 'Min sida' }));
  await patient.press(/^Byt/);
  await patient.press('Fortsätt');
  await heading('Vad vill du ha hjälp med?');
});
