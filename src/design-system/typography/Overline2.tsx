import type { TranslationKey } from '@/localisation/textKeys';

import { BaseText, type BaseTextProps } from './BaseText';
import { TypographyType } from './TypographyStyles';
import type { Translation } from './translated';

export function Overline2<Key extends TranslationKey>(props: BaseTextProps & Translation<Key>) {
  return <BaseText variant={TypographyType.OVERLINE2} uppercase {...(props as BaseTextProps)} />;
}
