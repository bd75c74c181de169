import { familyWithFallback } from './fontFiles';

/** The typeface in its three weights. Each weight is a family of its own: no style ever sets `fontWeight`. */
export const CustomFonts = ['MuseoSans-500', 'MuseoSans-700', 'MuseoSans-900'] as const;

export const fontFamilyByWeight = {
  500: familyWithFallback('MuseoSans-500'),
  700: familyWithFallback('MuseoSans-700'),
  900: familyWithFallback('MuseoSans-900'),
};
