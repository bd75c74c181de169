import { permissions } from '@/platform/permissions';
import { photos, type Photo, type PhotoOptions } from '@/platform/photos';

import { ImagePickerError } from '../errors';

async function orPickerError<Answer>(step: Promise<Answer>): Promise<Answer> {
  try {
    return await step;
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    throw new ImagePickerError('no picture came', code, message, error);
  }
}

/** Null when the patient cancels. */
export async function takePhoto(options: PhotoOptions): Promise<Photo | null> {
  if (photos.needsPermission) {
    const [camera] = await orPickerError(permissions.request(['camera']));
    if (camera === 'denied' || camera === 'blocked') throw new ImagePickerError('No camera permission', 'permission');
  }
  return orPickerError(photos.take(options));
}

export const pickImage = (options: PhotoOptions): Promise<Photo | null> => orPickerError(photos.choose(options));
