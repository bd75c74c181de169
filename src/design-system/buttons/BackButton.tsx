import { useTranslate } from '@/localisation/useTranslate';

import { Glyph } from '../icons/Glyph';
import { BaseImageButton, type BaseImageButtonProps } from './BaseImageButton';

export function BackButton(props: Omit<BaseImageButtonProps, 'children'>) {
  const translate = useTranslate();
  return (
    <BaseImageButton testID="backButton" aria-label={translate('TRANSLATION.BACK')} {...props}>
      <Glyph name="arrowLeft" />
    </BaseImageButton>
  );
}
