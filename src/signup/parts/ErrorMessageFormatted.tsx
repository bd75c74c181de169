import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { FormattedText } from '@/design-system/content/FormattedText';
import { LiveMessage } from '@/design-system/content/LiveMessage';
import { ErrorPicture } from '@/design-system/inputs/ErrorPicture';
import { red } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import type { TranslationKey } from '@/localisation/textKeys';
import type { TranslationParams } from '@/localisation/translate';

interface ErrorMessageFormattedProps {
  visible: boolean;
  translate: TranslationKey;
  translateParams?: TranslationParams;
  onLinkPress: (href: string) => void;
  typography?: TypographyType;
  style?: StyleProp<ViewStyle>;
}

/** The red line that says what is wrong, with a link that helps. */
export const ErrorMessageFormatted = ({
  visible,
  translate,
  translateParams,
  onLinkPress,
  typography = TypographyType.CAPTION,
  style,
}: ErrorMessageFormattedProps) => (
  <LiveMessage style={[styles.row, style]}>
    {visible && (
      <>
        <ErrorPicture />
        <FormattedText
          translate={translate}
          translateParams={translateParams}
          variant={typography}
          color={red._100}
          onLinkPress={onLinkPress}
          style={styles.text}
        />
      </>
    )}
  </LiveMessage>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { flexShrink: 1, marginLeft: SpacingScale.sm },
});
