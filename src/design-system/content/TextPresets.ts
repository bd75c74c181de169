import { blue, Colors, DefaultTextHue, dark_blue } from '../tokens/colors';
import { TypographyStyles, TypographyType } from '../typography/TypographyStyles';

/** Styles for texts with markup. */
export const TextPresets = {
  B2: { ...TypographyStyles[TypographyType.BODY], color: dark_blue._70 },
  B2Link: { ...TypographyStyles[TypographyType.BODYBOLD], color: blue._100, textDecorationLine: 'none' },
  B4Info: { ...TypographyStyles[TypographyType.BODYSMALL], color: Colors.secondary },
  B4Link: { ...TypographyStyles[TypographyType.BODYSMALL], color: blue._100, textDecorationLine: 'none' },
  H4: { ...TypographyStyles[TypographyType.H4], color: DefaultTextHue },
  BodyLong: { ...TypographyStyles[TypographyType.BODYLONG], color: dark_blue._70 },
} as const;
