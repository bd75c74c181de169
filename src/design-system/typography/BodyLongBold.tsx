import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const BodyLongBold = textOfKind(TypographyType.BODYLONGBOLD);
