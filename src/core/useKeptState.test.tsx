import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';

import { RequestError } from './server/errors';
import { sendOnce } from './server/sendOnce';
import { useKeptState } from './useKeptState';

test('what was sent is gone when the form is opened again, but not what was typed into it while that was on its way', () => {
  const client = new QueryClient();
  const open = () =>
    renderHook(() => useKeptState('name', ''), {
      wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
    }).result;
  const type = (form: ReturnType<typeof open>, text: string) => act(() => form.current[1](text));

  const sent = open();
  type(sent, 'Lisa');
  const openedAgain = open();
  expect(openedAgain.current[0]).toBe('Lisa');
  type(openedAgain, 'Lisbeth');
  sent.current[2]();
  expect(open().current[0]).toBe('Lisbeth');

  openedAgain.current[2]();
  expect(open().current[0]).toBe('');
});

test.each([
  ['the same text, as iPhones report it when the field is tapped, is not sent again', ['Yes'], 1],
  ['the same text written anew is', ['', 'Yes'], 2],
])('after a lost answer %s', async (_case, typed, times) => {
  const client = new QueryClient();
  const { result } = renderHook(() => useKeptState('message', 'Yes'), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  const send = vi.fn().mockRejectedValueOnce(new RequestError());
  const findSame = vi.fn(async () => [{ id: 1 }]).mockRejectedValueOnce(new RequestError());
  const sending = { form: 'message', what: 'Yes', held: [], findSame, send };

  await expect(sendOnce(client, sending)).rejects.toThrow();
  typed.forEach(text => act(() => result.current[1](text)));
  await sendOnce(client, sending);
  expect(send).toHaveBeenCalledTimes(times);
});
