import { processColor } from 'react-native';

/** The part of the package `color` that the navigators use. The whole package is many times larger. */
export default function color(value: string) {
  const argb = Number(processColor(value));
  const part = (shift: number) => (argb >>> shift) & 255;
  return {
    alpha: () => part(24) / 255,
    isLight: () => part(16) * 0.299 + part(8) * 0.587 + part(0) * 0.114 > 128,
  };
}
