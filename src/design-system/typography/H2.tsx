import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const H2 = textOfKind(TypographyType.H2, { role: 'heading', 'aria-level': 2 });
