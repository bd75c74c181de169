import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const H1 = textOfKind(TypographyType.H1, { role: 'heading', 'aria-level': 1 });
