import type { PhotoOptions } from './types';

/** As large as is wished, and never larger than the picture was. */
export function reducedSize({ width, height }: { width: number; height: number }, { maxWidth, maxHeight }: PhotoOptions) {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
