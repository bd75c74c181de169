import { fetchAndActivate } from '@react-native-firebase/remote-config';

import { remoteConfig } from './firebase';

vi.mock('@react-native-firebase/remote-config', () => ({ getRemoteConfig: () => ({}), fetchAndActivate: vi.fn(), getAll: () => ({}) }));

afterEach(() => void vi.useRealTimers());

test('the start waits no longer than 3 s for the values', async () => {
  vi.useFakeTimers();
  vi.mocked(fetchAndActivate).mockReturnValueOnce(new Promise(() => {}));
  const fetched = Promise.allSettled([remoteConfig.fetchAndActivate()]);
  await vi.advanceTimersByTimeAsync(3000);
  expect(await fetched).toMatchObject([{ status: 'rejected' }]);

  vi.mocked(fetchAndActivate).mockResolvedValueOnce(false);
  expect(await remoteConfig.fetchAndActivate()).toBe(false);
});
