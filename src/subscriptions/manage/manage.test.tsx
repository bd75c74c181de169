import { screen } from '@testing-library/react';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

test.each([
  [-1, /redan i dag/],
  [1, /nästa betalning den/],
])('a plan that was cancelled, %s days before its end, goes on although the list cannot be fetched again', async (days, text) => {
  const server = playServer();
  const [plan] = server.world.byEmail('cancelled@example.com')?.payments.subscriptions ?? [];
  if (plan) plan.current_period_end = Math.floor(Date.now() / 1000) + days * 86_400;
  const patient = await openApp(server, 'cancelled', 'Settings', { screen: 'KvPremiumSubscriptionSettings' });
  await patient.press('Starta prenumerationen');
  await screen.findByText(text);
  server.answer('GET stripe/subscriptions', 500);
  await patient.press('Starta igen');
  await screen.findByText('Månadsavgift');
});

test.each([
  ['canceled', 'selfcare'],
  ['incomplete_expired', 'selfcare'],
  ['canceled', 'unpaid'],
] as const)('a plan that is %s is told to be over, and leads to a new one, also without a card (%s)', async (status, name) => {
  const server = playServer();
  const payments = server.world.byEmail(`${name}@example.com`)?.payments;
  if (payments) Object.assign(payments, { methods: [], subscriptions: payments.subscriptions.map(plan => ({ ...plan, status })) });
  const patient = await openApp(server, name, 'Settings', { screen: 'KvPremiumSubscriptionSettings' });
  await screen.findByText(/^Din prenumeration har gått ut/);
  await patient.press('Starta prenumerationen');
  await screen.findByText('Hur vill du fortsätta?');
});

test.each(['trialing', 'past_due'] as const)(
  'a plan that goes on is not told to be cancelled, and can be, while it is %s',
  async status => {
    const server = playServer();
    const [plan] = server.world.byEmail('selfcare@example.com')?.payments.subscriptions ?? [];
    Object.assign(plan ?? {}, { status });
    const patient = await openApp(server, 'selfcare', 'Settings', { screen: 'KvPremiumSubscriptionSettings' });
    await patient.press('Avsluta prenumerationen');
    await screen.findByText('Ja, avsluta');
  },
);

test('a plan whose first month was free, and whose card was refused, takes another card for the next one', async () => {
  const server = playServer();
  Object.assign(server.world.byEmail('selfcare@example.com')?.payments ?? {}, { methods: [] });
  const patient = await openApp(server, 'selfcare', 'Settings', { screen: 'KvPremiumSubscriptionSettings' });
  await patient.press('Lägg till kort');
  await screen.findByText('Fyll i uppgifterna för ditt nya kort');
});

test('an invoice that names its card with all details still asks for the consent of its bank', async () => {
  const server = playServer();
  const { intents = [], methods } = server.world.byEmail('verify@example.com')?.payments ?? {};
  for (const intent of intents) Object.assign(intent, { method: methods?.[0] });
  await openApp(server, 'verify', 'Settings', { screen: 'KvPremiumSubscriptionSettings' });
  await screen.findAllByText(/bekräfta betalningen/); // on Today below, and here
});

test('receipts that cannot be fetched can be asked for again, and may be none', async () => {
  const server = playServer({ 'GET stripe/invoices': 422 });
  const patient = await openApp(server, 'selfcare', 'Settings', { screen: 'SelfcareReceipts' });
  await screen.findByRole('button', { name: 'Försök igen' });
  server.answer('GET stripe/invoices', { has_more: false, data: [] });
  await patient.press('Försök igen');
  await screen.findByText('Här ser du dina kvitton när du har betalat');
});
