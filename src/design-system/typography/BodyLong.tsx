import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const BodyLong = textOfKind(TypographyType.BODYLONG);
