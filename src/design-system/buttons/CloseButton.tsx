import { BaseImageButton, type BaseImageButtonProps } from '@/design-system/buttons/BaseImageButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { translate } from '@/localisation/translate';

interface CloseButtonProps extends Omit<BaseImageButtonProps, 'children'> {
  iconWidth?: number;
  iconHeight?: number;
}

export function CloseButton({ iconWidth = 20, iconHeight = 20, ...rest }: CloseButtonProps) {
  return (
    <BaseImageButton aria-label={translate('TRANSLATION.CLOSE')} {...rest}>
      <Glyph name="close" width={iconWidth} height={iconHeight} />
    </BaseImageButton>
  );
}
