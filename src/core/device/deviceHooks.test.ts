import { act, renderHook, waitFor } from '@testing-library/react';
import { AppState } from 'react-native';

import { network } from '@/platform/network';
import { permissions } from '@/platform/permissions';

import { useAppState } from './useAppState';
import { useAskAgain } from './useAskAgain';
import { useIsOffline } from './useIsOffline';
import { canRequestPermission, hasNotificationPermission, useNotificationPermission } from './useNotificationPermission';

afterEach(() => vi.restoreAllMocks());

/** Plays the app's way between front and back. */
function playAppState() {
  let listener: (state: 'active' | 'inactive' | 'background') => void = () => {};
  const remove = vi.fn();
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_type, given) => {
    listener = given as typeof listener;
    return { remove } as ReturnType<typeof AppState.addEventListener>;
  });
  return { go: (state: Parameters<typeof listener>[0]) => act(async () => listener(state)), remove };
}

test('coming and going are told to the latest handler', async () => {
  const { go, remove } = playAppState();
  const told: string[] = [];
  const { rerender, unmount } = renderHook(({ name }) => useAppState(isActive => told.push(`${name} ${isActive}`), true), {
    initialProps: { name: 'a' },
  });
  rerender({ name: 'b' });
  await go('inactive');
  await go('background');
  await go('active');
  expect(told).toEqual(['a true', 'b false', 'b true']);
  unmount();
  expect(remove).toHaveBeenCalledOnce();
});

test('the notification permission follows the system settings, and a failed read keeps what was known', async () => {
  const { go } = playAppState();
  const check = vi.spyOn(permissions, 'check').mockResolvedValue(['denied']);
  const { result } = renderHook(() => useNotificationPermission());
  expect(hasNotificationPermission(result.current[0])).toBe(true);
  await waitFor(() => expect(result.current[0]).toBe('denied'));
  expect(canRequestPermission(result.current[0])).toBe(true);

  check.mockRejectedValue(new Error('no facility'));
  await go('active');
  expect(result.current[0]).toBe('denied');
  check.mockResolvedValue(['blocked']);
  await go('active');
  expect([hasNotificationPermission(result.current[0]), canRequestPermission(result.current[0])]).toEqual([false, false]);
});

test('a change of the line wins over the late answer to the first question', async () => {
  let change: (reachable: boolean) => void = () => {};
  let answer: (reachable: boolean) => void = () => {};
  vi.spyOn(network, 'subscribe').mockImplementation(listener => {
    change = listener;
    return () => {};
  });
  vi.spyOn(network, 'reachable').mockReturnValue(new Promise(resolve => (answer = resolve)));
  const { result } = renderHook(useIsOffline);
  expect(result.current).toBe(false);
  act(() => change(false));
  expect(result.current).toBe(true);
  await act(async () => answer(true));
  expect(result.current).toBe(true);
});

test('news are asked for ever more slowly, only while they are awaited and the app is in front', async () => {
  vi.useFakeTimers();
  const { go } = playAppState();
  const started = Date.now();
  let asked: number[] = [];
  const ask = async () => {
    asked.push((Date.now() - started) / 1000);
    throw new Error('no answer');
  };
  const { rerender } = renderHook(({ isAwaited }) => useAskAgain(isAwaited, ask), { initialProps: { isAwaited: true } });
  await act(() => vi.advanceTimersByTimeAsync(220_000));
  expect(asked).toEqual([3, 9, 21, 45, 93, 153, 213]);

  asked = [];
  await go('background');
  await act(() => vi.advanceTimersByTimeAsync(100_000));
  await go('active');
  await act(() => vi.advanceTimersByTimeAsync(4_000));
  rerender({ isAwaited: false });
  await act(() => vi.advanceTimersByTimeAsync(100_000));
  expect(asked).toEqual([323]);
  vi.useRealTimers();
});
