import { BaseImageButton, type BaseImageButtonProps } from '@/design-system/buttons/BaseImageButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { translate } from '@/localisation/translate';

export function BackButton(props: Omit<BaseImageButtonProps, 'children'>) {
  return (
    <BaseImageButton testID="backButton" aria-label={translate('TRANSLATION.BACK')} {...props}>
      <Glyph name="arrowLeft" />
    </BaseImageButton>
  );
}
