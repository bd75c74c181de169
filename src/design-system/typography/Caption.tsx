import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const Caption = textOfKind(TypographyType.CAPTION);
