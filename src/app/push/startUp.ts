import { WrappedError } from '@/core/errors';
import { reportError } from '@/core/telemetry/trace';
import { device } from '@/platform/device';
import { notifications } from '@/platform/notifications';

export class PushNotificationServiceError extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('PushNotificationService', message, cause);
  }
}

export class VideoVoiceCallServiceError extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('VideoVoiceCallServiceError', message, cause);
  }
}

/** The system's notification tray. It never asks for permission; screens do that when it makes sense to the patient. */
export const PushNotificationService = {
  initialize() {
    try {
      notifications.start();
    } catch (error) {
      reportError(new PushNotificationServiceError('failed initializing notifications', error));
    }
  },
};

const callChannelNames: Record<string, string> = { sv_SE: 'Inkommande samtal', fr_FR: 'Appels entrants', de_DE: 'Eingehender Anruf' };

/** Lets incoming calls ring on Android. */
export const VideoVoiceCallService = {
  initialize() {
    const failed = (error: unknown) => reportError(new VideoVoiceCallServiceError('failed initializing notifications', error));
    try {
      const name = callChannelNames[device.localeIdentifier() ?? ''] ?? 'Incoming calls';
      notifications.createCallChannel({ id: 'video-channel-id', name, sound: 'ringing_sound.mp3' }).catch(failed);
    } catch (error) {
      failed(error);
    }
  },
};
