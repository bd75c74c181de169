import { runningCall } from '../runningCall';
import { createSound } from './index.native';

/** The audio mode belongs to the whole app. */
const phone = vi.hoisted(() => ({ setMode: vi.fn(async () => {}), play: vi.fn() }));
vi.mock('expo-audio', () => ({
  setAudioModeAsync: phone.setMode,
  createAudioPlayer: () => ({ addListener() {}, seekTo: async () => {}, pause() {}, play: phone.play }),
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
