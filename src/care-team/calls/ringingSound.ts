import ringing from '@/assets/sounds/ringing_sound.mp3';
import { WrappedError } from '@/core/errors';
import { reportError } from '@/core/telemetry/trace';
import { createSound } from '@/platform/sound';

export class VideoCallModalError extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('VideoCallModalError', message, cause);
  }
}

/** Shared by all calls. If it cannot be played, they come silently. */
export const ringingSound = createSound(ringing, { loop: true, silentSwitch: 'obeyed' }, error =>
  reportError(new VideoCallModalError('creating ringing sound failed', error)),
);
