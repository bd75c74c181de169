import { TypographyStyles, TypographyType } from '../typography/TypographyStyles';

export const cardFont = TypographyStyles[TypographyType.BODY].fontFamily;
