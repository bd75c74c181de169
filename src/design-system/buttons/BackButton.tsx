import { BaseImageButton, type BaseImageButtonProps } from '@/design-system/buttons/BaseImageButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { useTranslate } from '@/localisation/useTranslate';

export function BackButton(props: Omit<BaseImageButtonProps, 'children'>) {
  const translate = useTranslate();
  return (
    <BaseImageButton testID="backButton" aria-label={translate('TRANSLATION.BACK')} {...props}>
      <Glyph name="arrowLeft" />
    </BaseImageButton>
  );
}
