import { AppState } from 'react-native';

import { runningCall } from '../runningCall';
import { createSound } from './index.native';

/** The audio mode belongs to the whole app. */
const phone = vi.hoisted(() => ({ setMode: vi.fn(async () => {}), play: vi.fn(), pause: vi.fn() }));
vi.mock('expo-audio', () => ({
  setAudioModeAsync: phone.setMode,
  createAudioPlayer: () => ({ addListener() {}, seekTo: async () => {}, pause: phone.pause, play: phone.play }),
}));

test('an exercise sounds during a call, and leaves the call its microphone', async () => {
  const sound = createSound(1, { silentSwitch: 'ignored' });
  runningCall.set(() => {});
  sound.play();
  await vi.waitFor(() => expect(phone.play).toHaveBeenCalledTimes(1));
  expect(phone.setMode).not.toHaveBeenCalled();

  runningCall.set(null);
  sound.play();
  await vi.waitFor(() => expect(phone.play).toHaveBeenCalledTimes(2));
  expect(phone.setMode).toHaveBeenCalledTimes(1);
});

test.each([
  ['rings on', true, false],
  ['is silent once it was stopped', true, true],
  ['does not call late what it counts down to', false, false],
])('a sound that stands while the app is behind %s', async (_what, loop, isStopped) => {
  const listened = vi.spyOn(AppState, 'addEventListener');
  const sound = createSound(1, { silentSwitch: 'obeyed', loop });
  phone.play.mockClear();
  sound.play();
  await vi.waitFor(() => expect(phone.play).toHaveBeenCalled());
  const tell = listened.mock.lastCall![1];
  tell('background');
  if (isStopped) sound.stop();
  phone.pause.mockClear();
  tell('active'); // the package plays it on
  expect(phone.pause).toHaveBeenCalledTimes(loop && !isStopped ? 0 : 1);
});
