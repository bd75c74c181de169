import { useTranslate } from '@/localisation/useTranslate';

import { Glyph } from '../icons/Glyph';
import { BaseImageButton, type BaseImageButtonProps } from './BaseImageButton';

interface CloseButtonProps extends Omit<BaseImageButtonProps, 'children'> {
  iconWidth?: number;
  iconHeight?: number;
}

export function CloseButton({ iconWidth = 20, iconHeight = 20, ...rest }: CloseButtonProps) {
  const translate = useTranslate();
  return (
    <BaseImageButton aria-label={translate('TRANSLATION.CLOSE')} {...rest}>
      <Glyph name="close" width={iconWidth} height={iconHeight} />
    </BaseImageButton>
  );
}
