import type { TranslationKey } from '@/localisation/textKeys';

import { BaseText, type BaseTextProps } from './BaseText';
import { TypographyType } from './TypographyStyles';
import type { Translation } from './translated';

export function Subtitle<Key extends TranslationKey>(props: BaseTextProps & Translation<Key>) {
  return <BaseText variant={TypographyType.SUBTITLE1} {...(props as BaseTextProps)} />;
}
