import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { raiseTopLayer } from '@/platform/topLayer';

import { VideoPlayer } from './VideoPlayer';

/** The package that shows films on phones, as far as the app uses it. */
const player = vi.hoisted(() => {
  const listeners = new Map<string, (event: object) => void>();
  return {
    playing: false,
    status: 'readyToPlay',
    duration: 0,
    currentTime: 0,
    addListener(name: string, listener: (event: object) => void) {
      listeners.set(name, listener);
      return { remove: () => listeners.delete(name) };
    },
    tell: (name: string, event: object = {}) => listeners.get(name)?.(event),
    set(isPlaying: boolean) {
      if (this.playing === isPlaying) return;
      this.playing = isPlaying;
      this.tell('playingChange', { isPlaying });
    },
    play() {
      this.set(true);
    },
    pause() {
      this.set(false);
    },
  };
});
vi.mock('expo-video', () => ({ useVideoPlayer: () => player, VideoView: () => null }));
vi.mock('@/platform/video', () => import('@/platform/video/index.native'));
vi.mock('@react-navigation/native', () => ({ useFocusEffect: () => {} }));

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const still = () => screen.queryByTestId('videoThumbnailPressable');
const controls = () => screen.queryByTestId('videoProgressBar'); // in view while it is paused
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

function leaveApp() {
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
}

async function play() {
  fireEvent.click(still()!);
  await pass(100);
  act(() => player.tell('timeUpdate', { currentTime: 0 })); // told from the start, also while nothing has come yet
  Object.assign(player, { duration: 60, status: 'readyToPlay' });
  act(() => player.tell('sourceLoad', { duration: 60 }));
  await pass(1000);
}

beforeEach(async () => {
  vi.useFakeTimers();
  Object.assign(player, { playing: false, status: 'readyToPlay', duration: 0 });
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <VideoPlayer videoUrl="film.mp4" thumbnailUrl="" fullscreen={false} toggleFullscreen={() => {}} videoId={1} analyticsParams={{}} />
    </SafeAreaProvider>,
  );
  await play();
  act(() => player.tell('timeUpdate', { currentTime: 30 }));
});
afterEach(() => vi.useRealTimers());

test.each([
  ['a phone call', true, () => player.set(false)],
  ['a call in the app', true, raiseTopLayer],
  ['another app', true, leaveApp],
  ['a slow line', false, () => ((player.status = 'loading'), player.set(false))],
  ['a jump', false, () => (player.set(false), player.set(true))],
])('after %s a film waits for the patient: %s', async (_what, waits, interrupt) => {
  act(interrupt);
  await pass(1500);
  expect(controls() !== null).toBe(waits);
});

test('a film that breaks off leads back to Play, and goes on from there', async () => {
  act(() => {
    player.status = 'error';
    player.tell('statusChange', { status: 'error', error: { message: 'gone' } });
    player.tell('sourceLoad', { duration: NaN }); // so an iPhone
  });
  await pass(1000);
  await play();
  expect(still()).toBeNull();
  expect(player).toMatchObject({ playing: true, currentTime: 30 });
});

test('a film that a finger has dragged to its end has not ended yet', async () => {
  fireEvent.click(screen.getByTestId('videoControlsToggle'));
  await pass(500);
  const target = controls()!;
  const touch = { identifier: 1, pageX: 10, pageY: 0, clientX: 10, clientY: 0, target };
  fireEvent.touchStart(target, { touches: [touch], changedTouches: [touch] });
  await pass(100);
  act(() => player.tell('playToEnd')); // Android tells of it at once
  await pass(500);
  expect(still()).toBeNull();
});
