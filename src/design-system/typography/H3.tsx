import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const H3 = textOfKind(TypographyType.H3, { role: 'heading', 'aria-level': 3 });
