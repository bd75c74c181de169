import { createContext, useContext } from 'react';

/** What the layers over a film read, and what they can do with it. */
interface VideoContextValue {
  paused: boolean;
  /** Whether the patient has touched the film or its controls a moment ago. */
  touched: boolean;
  scrubbing: boolean;
  muted: boolean;
  fullscreen: boolean;
  /** From 0 to 1; not a number until the film has loaded. */
  progress: number;
  /** Seconds. */
  duration: number;
  pause(paused: boolean): void;
  touch(touched: boolean): void;
  scrub(scrubbing: boolean): void;
  mute(muted: boolean): void;
  forward(): void;
  back(): void;
  toggleFullscreen(): void;
  /** Whether the patient is in the player by keyboard, or uses the phone by screen reader. */
  isWithoutPointer(): Promise<boolean>;
  /** Goes to a fraction of the film. */
  seek(fraction: number): void;
}

export const VideoContext = createContext<VideoContextValue | null>(null);

/** Controls stay in view for as long as the film is paused, and under a finger that rests on the progress bar. */
export const showsControls = ({ touched, paused, scrubbing }: VideoContextValue) => touched || paused || scrubbing;

/** Null outside a player. */
export const useVideo = () => useContext(VideoContext);
