export interface Sound {
  /** Always starts from the beginning. */
  play(): void;
  stop(): void;
}

export interface SoundOptions {
  loop?: boolean;
  /** "ignored": heard although the phone is silenced, as for exercises. "obeyed": mixes with other sound, as for ringing. */
  silentSwitch: 'ignored' | 'obeyed';
}

/** Make a sound once per run of the app. One that cannot be played is silent; `onError` is called at most once. */
export type CreateSound = (asset: number, options: SoundOptions, onError?: (error: unknown) => void) => Sound;
