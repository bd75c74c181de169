import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { CameraType, launchCameraAsync, launchImageLibraryAsync, type ImagePickerResult } from 'expo-image-picker';

import { reducedSize } from './reducedSize';
import type { Photo, PhotoOptions, Photos } from './types';

async function reduce({ assets }: ImagePickerResult, options: PhotoOptions): Promise<Photo | null> {
  const [picked] = assets ?? [];
  if (!picked) return null;

  const work = ImageManipulator.manipulate(picked.uri);
  const whole = await work.renderAsync(); // the picker may tell the size of a picture that lies on its side
  const reduced = await work.resize(reducedSize(whole, options)).renderAsync();
  try {
    const { uri, width, height } = await reduced.saveAsync({ compress: options.quality, format: SaveFormat.JPEG });
    const { size, name } = new File(uri);
    return { uri, width, height, fileSize: size, type: 'image/jpeg', fileName: name };
  } finally {
    for (const held of [whole, reduced, work]) held.release();
  }
}

export const photos: Photos = {
  needsPermission: true,
  async take(options) {
    const cameraType = options.frontCamera ? CameraType.front : CameraType.back;
    return reduce(await launchCameraAsync({ mediaTypes: 'images', cameraType }), options);
  },
  choose: async options => reduce(await launchImageLibraryAsync({ mediaTypes: 'images' }), options),
};
