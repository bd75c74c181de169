import { Asset } from 'expo-asset';

import { createRecorder } from '../recorder';
import { steerable } from '../steer';
import type { CreateSound } from './types';

export type { CreateSound, Sound, SoundOptions } from './types';

const recorder = createRecorder<{ file: string; action: 'start' | 'stop' }>();

steerable('sound', { log: recorder.log });

export const createSound: CreateSound = (asset, { loop = false }, onError) => {
  const { name, type, uri } = Asset.fromModule(asset);
  const file = `${name}.${type}`;
  let element: HTMLAudioElement | undefined;
  let wanted = false;
  let failed = false;

  function fail(error: unknown) {
    if (!failed) onError?.(error);
    failed = true;
  }

  function make() {
    const made = new Audio(uri);
    made.loop = loop;
    made.addEventListener('ended', () => (wanted = false));
    return made;
  }

  function start() {
    if (!wanted) return;
    element ??= make();
    element.currentTime = 0;
    element.play().catch((error: unknown) => {
      const reason = error instanceof DOMException ? error.name : '';
      // Browsers are silent until the page has been touched.
      if (reason === 'NotAllowedError') window.addEventListener('pointerup', start, { once: true });
      else if (reason !== 'AbortError') fail(error); // "abort" is a stop that came quickly
    });
  }

  return {
    play() {
      recorder.add({ file, action: 'start' });
      wanted = true;
      start();
    },
    stop() {
      if (wanted) recorder.add({ file, action: 'stop' });
      wanted = false;
      element?.pause();
    },
  };
};
