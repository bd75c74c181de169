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
    // Otherwise an iPhone ends its audio session a moment after this sound, and silences what plays by then, such as the answered call.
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
    // A new player is at the beginning anyway, and on iOS the app can crash if it is moved before it has loaded.
    if (player.isLoaded) await player.seekTo(0);
    if (wanted) player.play();
  }

  // When the app comes back, the package resumes what it had paused. That is right for a ringing tone that was not stopped meanwhile, but
  // the signal at the end of a countdown would come too late.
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
