import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';
import { AppState } from 'react-native';

import { runningCall } from '../runningCall';
import type { CreateSound } from './types';

export const createSound: CreateSound = (asset, { loop = false, silentSwitch }, onError) => {
  let player: AudioPlayer | undefined;
  let wanted = false;
  let failed = false;

  function fail(error: unknown) {
    if (!failed) onError?.(error);
    failed = true;
  }

  function make() {
    // Else an iPhone silences whatever sounds a moment after this one has ended, such as the call for which it has rung.
    const made = createAudioPlayer(asset, { keepAudioSessionActive: true });
    made.loop = loop;
    made.addListener('playbackStatusUpdate', ({ error }) => {
      if (error) fail(new Error(error));
    });
    return made;
  }

  async function start() {
    // The mode belongs to the whole app, so every sound sets its own before it plays. A call keeps the one it has: an iPhone would take
    // its microphone away, and Android would put the caller on the loudspeaker.
    if (!runningCall.get()) await setAudioModeAsync({ playsInSilentMode: silentSwitch === 'ignored', interruptionMode: 'mixWithOthers' });
    player ??= make();
    if (player.isLoaded) await player.seekTo(0); // a new one stands at the beginning, and iOS may end the app over an earlier seek
    if (wanted) player.play();
  }

  // When the app comes back, the package plays on whatever it had to pause. That is right for a ringing tone, unless it was stopped since,
  // but a countdown would call its end too late.
  AppState.addEventListener('change', state => {
    if (state === 'background' && !loop) wanted = false;
    if (state === 'active' && !wanted) player?.pause();
  });

  return {
    play() {
      wanted = true;
      start().catch(fail);
    },
    stop() {
      wanted = false;
      player?.pause();
    },
  };
};
