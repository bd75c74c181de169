import { network } from './index';

const answer = vi.fn<typeof fetch>();

beforeEach(() => {
  vi.stubGlobal('fetch', answer);
  network.probe('http://localhost:3000/web');
});

test('a browser that calls itself offline is believed only when the service does not answer', async () => {
  const changes: boolean[] = [];
  network.subscribe(now => changes.push(now));
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);

  answer.mockResolvedValue(new Response(null, { status: 500 }));
  expect(await network.reachable()).toBe(true);

  answer.mockRejectedValue(new TypeError('Failed to fetch'));
  expect(await network.reachable()).toBe(false);
  expect(await network.reachable()).toBe(false);

  online.mockReturnValue(true);
  window.dispatchEvent(new Event('online'));
  await vi.waitFor(() => expect(changes).toEqual([false, true]));
});
