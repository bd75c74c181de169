import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const Subtitle = textOfKind(TypographyType.SUBTITLE1);
