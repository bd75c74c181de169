import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const BodyBold = textOfKind(TypographyType.BODYBOLD);
