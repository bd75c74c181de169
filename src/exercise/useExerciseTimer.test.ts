import { act, renderHook } from '@testing-library/react';

import { useExerciseTimer } from './useExerciseTimer';

const awake = vi.hoisted(() => new Set<string>());
vi.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (tag: string) => void awake.add(tag),
  deactivateKeepAwake: async (tag: string) => void awake.delete(tag),
}));

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
});
afterEach(() => vi.useRealTimers());

const wait = (ms: number) =>
  act(() => {
    vi.advanceTimersByTime(ms);
  });

test('seconds in a hidden tab count, and the end comes once', () => {
  const { result } = renderHook(() => useExerciseTimer(30));
  act(() => result.current.startTimer());
  wait(1000);
  expect(result.current.timerTime).toBe(29);

  vi.setSystemTime(Date.now() + 20_400); // no tick in all that time
  wait(1000);
  expect(result.current.timerTime).toBe(8);
  wait(600);
  expect(result.current.timerTime).toBe(7); // the next second begins when it does, not a whole second after the late tick

  wait(7000);
  expect(result.current).toMatchObject({ timerTime: 0, isTimerOn: true });
  expect(HTMLMediaElement.prototype.play).toHaveBeenCalledTimes(2); // start and end
  wait(1500);
  expect(result.current.isTimerOn).toBe(false);
});

test('a run that has ended does not stop the next one', () => {
  const { result } = renderHook(() => useExerciseTimer(3));
  act(() => result.current.startTimer());
  wait(3500);
  act(() => result.current.endTimer());
  act(() => result.current.startTimer());
  wait(1100);
  expect(result.current).toMatchObject({ isTimerOn: true, timerTime: 2 });
});

test('the phone stays awake until the end has sounded', async () => {
  const { result, unmount } = renderHook(() => useExerciseTimer(30));
  expect(awake.size).toBe(0);
  act(() => result.current.startTimer());
  wait(30_500);
  expect(awake.size).toBe(1);
  wait(1500);
  await act(async () => {});
  expect(awake.size).toBe(0);

  act(() => result.current.startTimer());
  unmount();
  await act(async () => {});
  expect(awake.size).toBe(0);
});
