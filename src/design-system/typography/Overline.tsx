import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const Overline = textOfKind(TypographyType.OVERLINE1, { uppercase: true });
