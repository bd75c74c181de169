import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const H4 = textOfKind(TypographyType.H4, { role: 'heading', 'aria-level': 4 });
