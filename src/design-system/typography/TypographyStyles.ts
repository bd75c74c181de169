import { DefaultTextHue } from '../tokens/colors';
import { fontFamilyByWeight } from './fonts';

export enum TypographyType {
  H1,
  H2,
  H3,
  H4,
  H5,
  OVERLINE1,
  OVERLINE2,
  CAPTION,
  SUBTITLE1,
  BODY,
  BODYBOLD,
  BODYLONG,
  BODYLONGBOLD,
  BODYSMALL,
  BODYSMALLBOLD,
  TIMER,
}

const text = (fontSize: number, lineHeight: number, weight: keyof typeof fontFamilyByWeight, letterSpacing = 0.1) => ({
  color: DefaultTextHue as string,
  fontSize,
  lineHeight,
  fontFamily: fontFamilyByWeight[weight],
  letterSpacing,
});

export const TypographyStyles = {
  [TypographyType.TIMER]: text(56, 58, 700, 0.5),
  [TypographyType.H1]: text(36, 42, 900, 0.15),
  [TypographyType.H2]: text(28, 36, 700),
  [TypographyType.H3]: text(22, 32, 700),
  [TypographyType.H4]: text(18, 24, 700),
  [TypographyType.H5]: text(18, 28, 700),
  [TypographyType.OVERLINE1]: text(14, 20, 900, 1.25),
  [TypographyType.OVERLINE2]: text(12, 16, 900, 0.75),
  [TypographyType.CAPTION]: text(12, 16, 500),
  [TypographyType.SUBTITLE1]: text(14, 20, 700),
  [TypographyType.BODYSMALL]: text(14, 20, 500),
  [TypographyType.BODYSMALLBOLD]: text(14, 20, 700),
  [TypographyType.BODY]: text(16, 24, 500),
  [TypographyType.BODYBOLD]: text(16, 24, 700),
  [TypographyType.BODYLONG]: text(16, 28, 500),
  [TypographyType.BODYLONGBOLD]: text(16, 28, 700),
};
