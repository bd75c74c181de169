import { BaseText, type BaseTextProps } from '@/design-system/typography/BaseText';
import type { Translation } from '@/design-system/typography/translated';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import type { TranslationKey } from '@/localisation/textKeys';

export function BodySmall<Key extends TranslationKey>(props: BaseTextProps & Translation<Key>) {
  return <BaseText variant={TypographyType.BODYSMALL} {...(props as BaseTextProps)} />;
}
