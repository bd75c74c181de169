import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const Overline2 = textOfKind(TypographyType.OVERLINE2, { uppercase: true });
