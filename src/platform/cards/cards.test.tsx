import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { PlatformHost } from '../host';
import { CardField, cards } from './index';

const today = new Date();
const nextYear = `12/${String(today.getFullYear() + 1).slice(2)}`;
let intent = { id: 'pi_1', status: 'requires_action', paymentMethod: { id: 'pm_1' } };
const sent = vi.fn<(path: string, body: unknown) => void>();

beforeEach(() => {
  globalThis.platformSettings = { API_ROOT: 'http://localhost:3000/web' };
  intent = { ...intent, status: 'requires_action' };
  sent.mockClear();
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => {
    sent(new URL(address).pathname, init.body);
    return Response.json({ paymentIntent: intent, bank_page: 'http://localhost:3000/card/bank_page/secret' });
  });
});

afterEach(() => void vi.useRealTimers());

const type = (testID: string, text: string) => fireEvent.change(screen.getByTestId(testID), { target: { value: text } });

test('the field takes a valid test card, and no other number ever leaves it', async () => {
  const onChange = vi.fn();
  render(<CardField numberPlaceholder="Card number" cardStyle={{}} onChange={onChange} />);
  type('cardNumber', '4111111111111111');
  type('cardExpiry', nextYear);
  type('cardCode', '123');
  expect(onChange).toHaveBeenLastCalledWith({ complete: false, brand: undefined });
  expect((await cards.createToken()).error).toBeTruthy();
  expect(sent).not.toHaveBeenCalled();

  type('cardNumber', '4242424242424242');
  expect(onChange).toHaveBeenLastCalledWith({ complete: true, brand: 'visa' });
  type('cardExpiry', '01/20');
  expect(onChange).toHaveBeenLastCalledWith({ complete: false, brand: 'visa' });
});

test.each([
  ['refused', 'requires_action', undefined],
  ['paid when the bank had the answer just before', 'succeeded', 'pm_1'],
])('a payment whose bank window is closed counts as %s', async (_outcome, status, id) => {
  render(<PlatformHost>{null}</PlatformHost>);
  const answer = cards.confirmPayment('secret', 'pm_1');
  const close = await screen.findByTestId('bankClose');
  intent = { ...intent, status };
  fireEvent.click(close);
  const result = await answer;
  expect(result.error ? undefined : result.id).toBe(id);
  await waitFor(() => expect(screen.queryByTestId('bankWindow')).toBeNull());
});

/** Answers to the payment's steps one after the other: a payment's status, the card refused, an HTTP status, or none at all. */
type Step = 'succeeded' | 'requires_action' | 'requires_payment_method' | 'declined' | 'lost' | 'silent' | 500;

function answerStep(step: Step, signal?: AbortSignal | null): Promise<Response> | Response {
  const declined = { code: 'card_declined', message: 'Your card was declined.' };
  if (step === 'silent') return new Promise((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason as Error)));
  if (step === 'lost') throw new TypeError('Failed to fetch');
  if (step === 500) return Response.json({ error: 'steered' }, { status: 500 });
  if (step === 'declined') return Response.json({ error: declined }, { status: 402 });
  return Response.json({ paymentIntent: { ...intent, status: step }, bank_page: 'http://localhost:3000/card/bank_page/secret' });
}

test.each<[Step[], 'paid' | 'card_declined' | 'payment_intent_authentication_failure' | 'unreachable']>([
  [['succeeded'], 'paid'],
  [['declined'], 'card_declined'],
  [['lost', 'succeeded'], 'paid'],
  [['silent', 'succeeded'], 'paid'],
  [[500, 'lost', 500, 'succeeded'], 'paid'],
  [['lost', 'requires_action', 'lost', 'succeeded'], 'paid'],
  [['lost', 'requires_action', 'requires_payment_method'], 'payment_intent_authentication_failure'],
  [['lost', 'requires_payment_method'], 'unreachable'],
  [['lost', 'lost', 'lost', 'lost'], 'unreachable'],
])('a payment whose steps are answered with %s ends as %s', async (steps, outcome) => {
  vi.useFakeTimers();
  const left = [...steps];
  vi.stubGlobal('fetch', async (_address: string, { signal }: RequestInit) => answerStep(left.shift() ?? 'lost', signal));

  const payment = cards.confirmPayment('secret', 'pm_1');
  await vi.advanceTimersByTimeAsync(60_000);
  const answer = await payment;
  expect(typeof answer.error === 'object' ? answer.error.code : (answer.error ?? 'paid')).toBe(outcome);
  if (!answer.error) expect(answer.id).toBe('pm_1');
  expect(left).toEqual([]);
});
