import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';

import { PausedApp } from './PausedApp';

test('during maintenance the app asks for no news, also when the patient returns, and go on afterwards', async () => {
  vi.useFakeTimers();
  const ask = vi.fn(() => 1);
  const Feed = () => useQuery({ queryKey: ['feed'], queryFn: ask, refetchInterval: 10_000 }).data;
  const client = new QueryClient();
  const app = (isPaused: boolean) => (
    <QueryClientProvider client={client}>
      <PausedApp isPaused={isPaused}>
        <Feed />
      </PausedApp>
    </QueryClientProvider>
  );
  const { rerender } = render(app(false));
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  expect(ask).toHaveBeenCalledTimes(2);

  rerender(app(true));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(ask).toHaveBeenCalledTimes(2);

  rerender(app(false));
  await act(() => vi.advanceTimersByTimeAsync(0));
  expect(ask).toHaveBeenCalledTimes(3);
  vi.useRealTimers();
});
