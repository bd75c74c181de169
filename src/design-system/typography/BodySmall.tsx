import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const BodySmall = textOfKind(TypographyType.BODYSMALL);
