import { held } from '../held';

/** What the host's splash layer shows; it covers the app from the first frame. */
export const layer = held<'shown' | 'fading' | 'gone'>('shown');

/** Callers of `cover` that wait until the layer is drawn. */
const waiting: (() => void)[] = [];
let mounted = false;

export const layerMounted = (is: boolean): void => void (mounted = is);
export const layerCovers = (): void => waiting.splice(0).forEach(done => done());

export function cover(): Promise<void> {
  if (layer.get() === 'shown') return Promise.resolve();
  const covered = mounted ? new Promise<void>(resolve => waiting.push(resolve)) : Promise.resolve();
  layer.set('shown');
  return covered;
}
