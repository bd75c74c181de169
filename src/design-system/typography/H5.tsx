import { textOfKind } from './BaseText';
import { TypographyType } from './TypographyStyles';

export const H5 = textOfKind(TypographyType.H5, { role: 'heading', 'aria-level': 5 });
