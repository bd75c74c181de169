import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';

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
