import { network } from './index.native';

test('however often the network changes, one look follows the other, and a late failure of the old one counts for nothing', async () => {
  vi.useFakeTimers();
  let isDead = false;
  const ask = vi.fn(
    (_address: string, { signal }: RequestInit) =>
      new Promise<Response>((answer, fail) => {
        signal?.addEventListener('abort', () => fail(new Error('Aborted')));
        if (!isDead) setTimeout(() => answer(new Response()), 800);
      }),
  );
  vi.stubGlobal('fetch', ask);
  const told: boolean[] = [];
  network.subscribe(now => told.push(now));
  network.probe('http://localhost:3000/web');
  await vi.advanceTimersByTimeAsync(10_000);
  told.length = 0;

  for (let changes = 0; changes < 5; changes += 1) {
    isDead = true;
    await vi.advanceTimersByTimeAsync(80_000 + changes * 4_000);
    isDead = false;
    window.dispatchEvent(new Event('online'));
    await vi.advanceTimersByTimeAsync(90_000);
  }
  expect(told).toEqual(Array<boolean[]>(5).fill([false, true]).flat());
  ask.mockClear();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(ask.mock.calls.length).toBeLessThanOrEqual(10);
});
