import { QueryClient } from '@tanstack/react-query';

import { RequestError, UnexpectedStatus } from './errors';
import { sendOnce } from './sendOnce';

const older = { id: 1, text: 'Thanks!' };

test.each([
  { when: 'the connection was lost', error: new RequestError(), writes: true, sent: 1 },
  { when: 'the server came to its limits', error: new UnexpectedStatus(504, 201), writes: true, sent: 1 },
  { when: 'only an older one reads the same', error: new UnexpectedStatus(504, 201), writes: false, sent: 2 },
  { when: 'nobody knows what stood there before', error: new RequestError(), writes: true, held: undefined, sent: 2 },
])('$when: sent $sent time(s)', async ({ error, writes, sent, ...more }) => {
  const client = new QueryClient();
  const stands = [older];
  const send = vi.fn(async () => {
    if (send.mock.calls.length > 1) return;
    if (writes) stands.push({ id: 2, text: 'Thanks!' });
    throw error;
  });
  const findSame = vi.fn(async () => stands).mockRejectedValueOnce(new RequestError()); // the line is still down
  const sending = { form: 'comment 1', what: 'Thanks!', held: [older], findSame, send, ...more };

  await expect(sendOnce(client, sending)).rejects.toBe(error);
  await sendOnce(client, sending);
  expect(send).toHaveBeenCalledTimes(sent);
});

test('the same words of another day go out, though the answer to the first ones was lost', async () => {
  vi.useFakeTimers();
  const client = new QueryClient();
  const stands = [older];
  const send = vi.fn(async () => {
    stands.push({ id: stands.length + 1, text: 'Thanks!' });
    if (stands.length === 2) throw new RequestError();
  });
  const findSame = vi.fn(async () => stands).mockRejectedValueOnce(new RequestError());
  const sending = { form: 'comment 1', what: 'Thanks!', findSame, send };

  await expect(sendOnce(client, { ...sending, held: [older] })).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(86_400_000);
  await sendOnce(client, { ...sending, held: [...stands] });
  expect(send).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});
