import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const Timer = textOfKind(TypographyType.TIMER);
