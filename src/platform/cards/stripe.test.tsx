import { act, render } from '@testing-library/react';
import { Platform } from 'react-native';

import { CardField, cards } from './stripe';

const failure = { code: 'Failed', declineCode: null, stripeErrorCode: null, type: null };
const packageErrors = {
  'lost on Android': {
    ...failure,
    message:
      'IOException during API request to Stripe (https://api.stripe.com/v1/payment_intents/pi_1?client_secret=pi_1_secret_2): timeout.',
  },
  'lost on iOS': { ...failure, message: 'The operation couldn’t be completed. (kCFErrorDomainCFNetwork error -1005.)' },
  declined: {
    ...failure,
    declineCode: 'generic_decline',
    stripeErrorCode: 'card_declined',
    type: 'card_error',
    message: 'Your card was declined.',
  },
  'closed by the patient': { ...failure, code: 'Canceled', message: null },
  'closed by the phone': { ...failure, message: 'Failed to get PaymentSheetResult from Intent' },
};

const played = vi.hoisted(() => ({
  isReady: false,
  /** What the package's operations read. It is there as soon as a view is made, and gone when any other one goes. */
  field: null as object | null,
  linking: { onUrl: (_event: { url: string }) => {} },
  confirmPayment: vi.fn<(secret: string, params: object) => Promise<object>>(),
  handleNextAction: vi.fn<(secret: string, address: string) => Promise<object>>(),
  handleURLCallback: vi.fn(async () => true),
}));

vi.mock('expo-linking', () => ({
  addEventListener: (_name: string, listener: typeof played.linking.onUrl) => void (played.linking.onUrl = listener),
}));

vi.mock('@stripe/stripe-react-native', async () => {
  const { useEffect, useState } = await import('react');
  return {
    ...played,
    async initStripe() {
      await new Promise(resolve => setTimeout(resolve, 500));
      played.isReady = true;
    },
    async createToken() {
      if (!played.isReady) throw new Error('lateinit property stripe has not been initialized');
      return played.field ? { token: { id: 'tok_1' } } : { error: { ...failure, message: 'Card details not complete' } };
    },
    CardField() {
      useState(() => (played.field = {}));
      useEffect(() => () => void (played.field = null), []);
      return null;
    },
  };
});

beforeEach(() => {
  vi.useFakeTimers();
  globalThis.platformSettings = { STRIPE_PUBLISHABLE_KEY: 'pk_test_1' };
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** What the provider itself says of the payment: its status, nothing at all, or that it is out of order. */
type Told = 'succeeded' | 'processing' | 'requires_action' | 'requires_payment_method' | 'lost' | 500;

function playProvider(answers: readonly Told[]) {
  const left = [...answers];
  vi.stubGlobal('fetch', async (address: string, { headers }: { headers: Record<string, string> }) => {
    expect(address).toBe('https://api.stripe.com/v1/payment_intents/pi_1?client_secret=pi_1_secret_2');
    expect(headers.authorization).toBe('Bearer pk_test_1');
    const told = left.shift() ?? 'lost';
    if (told === 'lost') throw new TypeError('Network request failed');
    if (told === 500) return Response.json({}, { status: 500 });
    const earlier = { code: 'card_declined', decline_code: 'insufficient_funds', message: 'Your card has insufficient funds.' };
    return Response.json({ id: 'pi_1', status: told, payment_method: 'pm_1', last_payment_error: earlier });
  });
  return left;
}

test('a card form that opens at once waits for the package, and keeps its card when an older form goes', async () => {
  const field = (key: string) => <CardField key={key} numberPlaceholder="" cardStyle={{}} onChange={() => {}} />;
  const { rerender } = render(field('older'));
  await act(() => vi.advanceTimersByTimeAsync(200));
  rerender(field('newer'));
  await act(() => vi.advanceTimersByTimeAsync(200));

  const token = cards.createToken();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(await token).toMatchObject({ id: 'tok_1' });
});

test.each<['ios' | 'android', keyof typeof packageErrors, Told[], string]>([
  ['ios', 'lost on iOS', ['succeeded'], 'pm_1'],
  ['android', 'lost on Android', ['lost', 500, 'processing'], 'pm_1'],
  ['android', 'lost on Android', ['requires_action', 'succeeded'], 'pm_1'],
  ['android', 'lost on Android', ['requires_payment_method'], 'unreachable'],
  ['ios', 'lost on iOS', ['lost', 'lost', 'lost'], 'unreachable'],
  ['ios', 'lost on iOS', ['requires_payment_method'], 'card_declined'],
  ['ios', 'declined', ['requires_payment_method'], 'card_declined'],
  ['android', 'declined', ['lost', 'lost', 'lost'], 'card_declined'],
  ['android', 'closed by the patient', ['requires_action'], 'Canceled'],
  ['ios', 'closed by the patient', ['succeeded'], 'pm_1'],
  ['android', 'closed by the phone', ['requires_action', 'succeeded'], 'pm_1'],
  ['android', 'closed by the phone', ['requires_action', 'requires_action'], 'Canceled'],
])('on %s, a payment that the package calls %s while the provider says %s ends as %s', async (system, error, told, outcome) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system as 'web');
  const left = playProvider(told);
  played.confirmPayment.mockResolvedValue({ error: packageErrors[error] });
  played.handleNextAction.mockResolvedValue({ error: packageErrors[error] });

  const payment = cards.confirmPayment('pi_1_secret_2');
  await vi.advanceTimersByTimeAsync(60_000);
  const answer = await payment;
  expect(answer.error ? (typeof answer.error === 'object' ? answer.error.code : answer.error) : answer.id).toBe(outcome);
  if (typeof answer.error === 'object') expect(answer.error.localizedMessage).toBeTruthy();
  expect(JSON.stringify(answer)).not.toContain('secret');
  expect(left).toEqual([]);
});

test('a saved card pays, and its id comes back', async () => {
  const paymentIntent = { id: 'pi_1', status: 'Succeeded', paymentMethod: null, paymentMethodId: 'pm_saved' };
  played.confirmPayment.mockResolvedValue({ paymentIntent });
  expect(await cards.confirmPayment('pi_1_secret_2', 'pm_saved')).toEqual({ id: 'pm_saved', detail: { status: 'Succeeded' } });
  const card = { paymentMethodType: 'Card', paymentMethodData: { paymentMethodId: 'pm_saved' } };
  expect(played.confirmPayment).toHaveBeenCalledWith('pi_1_secret_2', card);
});

test('an earlier payment goes through the bank only while it waits for it', async () => {
  played.handleNextAction.mockReset().mockImplementation(async (_secret, address) => {
    played.linking.onUrl({ url: `${address}?payment_intent=pi_1` });
    return { paymentIntent: { id: 'pi_1', status: 'Succeeded' } };
  });
  playProvider(['requires_payment_method', 'requires_action']);
  expect((await cards.handleNextAction('pi_1_secret_2')).error).toBeTruthy();
  expect(played.handleNextAction).not.toHaveBeenCalled();

  expect(await cards.handleNextAction('pi_1_secret_2')).toMatchObject({ id: 'pi_1' });
  expect(played.handleURLCallback).toHaveBeenCalledWith('korvana://safepay?payment_intent=pi_1');
});

test('how a payment stands is read without the bank, and nobody guesses when the provider is silent', async () => {
  played.handleNextAction.mockReset();
  playProvider(['requires_action', 'lost', 'lost', 'lost']);
  expect(await cards.readPayment('pi_1_secret_2')).toBe('requires_action');
  const unknown = cards.readPayment('pi_1_secret_2');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await unknown).toBeNull();
  expect(played.handleNextAction).not.toHaveBeenCalled();
});
