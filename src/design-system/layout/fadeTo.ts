import { processColor } from 'react-native';

const WHITE = 0xffffffff;

/** A gradient's two ends: the colour fully transparent, then the same fully opaque. */
export function fadeTo(color: string) {
  const parsed = processColor(color);
  if (typeof parsed !== 'number') console.warn('Incorrect css color');
  const value = typeof parsed === 'number' ? parsed : WHITE;
  const channels = [16, 8, 0].map(shift => (value >>> shift) & 0xff).join(',');
  const start = typeof parsed === 'number' ? 0 : 1;
  return [`rgba(${channels},${start})`, `rgba(${channels},1)`] as const;
}
