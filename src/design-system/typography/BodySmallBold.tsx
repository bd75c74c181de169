import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const BodySmallBold = textOfKind(TypographyType.BODYSMALLBOLD);
