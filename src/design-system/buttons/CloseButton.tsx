import { BaseImageButton, type BaseImageButtonProps } from '@/design-system/buttons/BaseImageButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { useTranslate } from '@/localisation/useTranslate';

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
