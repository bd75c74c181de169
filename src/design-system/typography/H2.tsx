import type { TranslationKey } from '@/localisation/textKeys';

import { BaseText, type BaseTextProps } from './BaseText';
import { TypographyType } from './TypographyStyles';
import type { Translation } from './translated';

export function H2<Key extends TranslationKey>(props: BaseTextProps & Translation<Key>) {
  return <BaseText variant={TypographyType.H2} role="heading" aria-level={2} {...(props as BaseTextProps)} />;
}
