import type { TranslationKey } from '@/localisation/textKeys';

import { BaseText, type BaseTextProps } from './BaseText';
import { TypographyType } from './TypographyStyles';
import type { Translation } from './translated';

export function H5<Key extends TranslationKey>(props: BaseTextProps & Translation<Key>) {
  return <BaseText variant={TypographyType.H5} role="heading" aria-level={5} {...(props as BaseTextProps)} />;
}
