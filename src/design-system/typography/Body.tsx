import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const Body = textOfKind(TypographyType.BODY);
