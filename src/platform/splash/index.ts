import './systemPicture';
import { cover, layer } from './layer';
import type { Splash } from './types';

export const splash: Splash = {
  show: cover,
  hide({ fade }) {
    if (layer.get() === 'shown') layer.set(fade ? 'fading' : 'gone');
    else if (!fade) layer.set('gone');
  },
};
