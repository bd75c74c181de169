import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { LiveMessage } from '../content/LiveMessage';
import { ErrorPicture } from '../inputs/ErrorPicture';
import { red } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BaseText } from '../typography/BaseText';
import { TypographyType } from '../typography/TypographyStyles';

interface ErrorMessageProps {
  /** The `aria-describedby` of the field that it is about. */
  id?: string;
  visible: boolean;
  translateMessage?: TranslationKey;
  /** A translated text, which wins over the key. */
  message?: string;
  typography?: TypographyType;
  /** Applies whether or not the message shows, so that nothing moves when it comes. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The red line that says what is wrong with a form. */
export function ErrorMessage({
  id,
  visible,
  translateMessage,
  message,
  typography = TypographyType.CAPTION,
  style,
  testID,
}: ErrorMessageProps) {
  return (
    <LiveMessage id={id} style={[styles.row, style]}>
      {visible && (
        <>
          <View style={styles.picture}>
            <ErrorPicture />
          </View>
          <BaseText
            testID={testID}
            variant={typography}
            color={red._100}
            translate={message ? undefined : translateMessage}
            style={styles.text}
          >
            {message}
          </BaseText>
        </>
      )}
    </LiveMessage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  picture: { flexShrink: 0 },
  text: { flexShrink: 1, marginLeft: SpacingScale.sm },
});
