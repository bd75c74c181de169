import { addressOf } from '../pickedFiles';
import { reducedSize } from './reducedSize';
import type { Photo, PhotoOptions, Photos } from './types';

export type { Photo, PhotoOptions } from './types';

let settleEarlier = () => {};

/** Opens the browser's dialog for files, which takes the place of one that is still open. */
const askForFile = (camera?: 'user' | 'environment') =>
  new Promise<File | null>(resolve => {
    settleEarlier();
    const input = document.createElement('input');
    const settle = () => {
      document.removeEventListener('pointerdown', settle, true);
      input.remove();
      resolve(input.files?.[0] ?? null);
    };
    settleEarlier = settle;
    Object.assign(input, { type: 'file', accept: 'image/*', hidden: true, onchange: settle, oncancel: settle });
    if (camera) input.setAttribute('capture', camera); // computers show their files all the same
    document.body.append(input); // some browsers forget a dialog whose field is nowhere
    input.click();
    document.addEventListener('pointerdown', settle, true); // older browsers do not tell that the dialog was cancelled
  });

async function reduce(file: File, options: PhotoOptions): Promise<Photo> {
  const picture = new Image();
  picture.src = URL.createObjectURL(file);
  try {
    await picture.decode();
    const canvas = Object.assign(document.createElement('canvas'), reducedSize(picture, options));
    const { width, height } = canvas;
    const context = canvas.getContext('2d');
    if (!context) throw new Error('There is no canvas');
    context.fillStyle = 'white'; // for what was transparent
    context.fillRect(0, 0, width, height);
    context.drawImage(picture, 0, 0, width, height);
    const type = 'image/jpeg';
    const reduced = await new Promise<Blob | null>(done => canvas.toBlob(done, type, options.quality));
    if (!reduced) throw new Error('The picture cannot be reduced');
    const fileName = `${file.name.replace(/\.[^.]*$/, '')}.jpg`;
    return { uri: addressOf(reduced), width, height, fileSize: reduced.size, type, fileName };
  } finally {
    URL.revokeObjectURL(picture.src);
  }
}

async function ask(options: PhotoOptions, camera?: 'user' | 'environment') {
  const file = await askForFile(camera);
  return file && reduce(file, options);
}

export const photos: Photos = {
  needsPermission: false,
  take: options => ask(options, options.frontCamera ? 'user' : 'environment'),
  choose: options => ask(options),
};
