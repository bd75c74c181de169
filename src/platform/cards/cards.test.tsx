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
