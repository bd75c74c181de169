import type { FunctionComponent, RefAttributes } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The bare moving picture. Mount it only after the press on its thumbnail: browsers then allow sound. */
export interface VideoProps {
  address: string;
  paused: boolean;
  muted: boolean;
  style?: StyleProp<ViewStyle>;
  /** Gives the length of the film. */
  onLoad(seconds: number): void;
  /** At least four times a second while it plays. */
  onProgress(seconds: number): void;
  onEnd(): void;
  /** The device has paused it: for another app, a phone call, a headset that was pulled out. It does not go on by itself. */
  onInterrupted(): void;
  /** The detail can be written as JSON. */
  onError(detail: Record<string, unknown>): void;
}

export interface VideoHandle {
  /** Does nothing until the film has loaded. A target outside it is moved to its edge. */
  seek(seconds: number): void;
}

export type VideoComponent = FunctionComponent<VideoProps & RefAttributes<VideoHandle>>;
