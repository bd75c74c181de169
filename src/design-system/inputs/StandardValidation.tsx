import { useId, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import type { TranslationParams } from '@/localisation/translate';

import { LiveMessage } from '../content/LiveMessage';
import { red } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Caption } from '../typography/Caption';
import { ErrorPicture } from './ErrorPicture';
import { ErrorIdContext } from './errorId';

interface StandardValidationProps {
  validationError?: TranslationKey;
  validationErrorParams?: TranslationParams;
  validationVisible?: boolean;
  validationIconVisible?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const lineHeight = 16;

/**
 * A field with the message of its first failing rule. One line fits into the room that the field leaves at its bottom;
 * further lines, as in large type, move what follows down instead of covering the field.
 */
export function StandardValidation({
  validationError,
  validationErrorParams,
  validationVisible,
  validationIconVisible,
  style,
  children,
}: StandardValidationProps) {
  const id = useId();
  const [messageHeight, setMessageHeight] = useState(lineHeight);
  const shown = validationVisible && validationError;
  const further = shown ? Math.max(0, messageHeight - lineHeight) : 0;
  const { marginBottom = 0 } = StyleSheet.flatten(style) ?? {};

  return (
    <View style={[style, further > 0 && typeof marginBottom === 'number' && { marginBottom: marginBottom + further }]}>
      <ErrorIdContext value={shown ? id : undefined}>{children}</ErrorIdContext>
      {shown && (
        <LiveMessage
          id={id}
          testID="standardValidation"
          onLayout={event => setMessageHeight(event.nativeEvent.layout.height)}
          style={[styles.message, { bottom: -further }]}
        >
          {validationIconVisible && (
            <View style={styles.icon}>
              <ErrorPicture size={lineHeight} />
            </View>
          )}
          <Caption translate={validationError} translateParams={validationErrorParams} color={red._100} style={styles.text} />
        </LiveMessage>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { position: 'absolute', left: 10, right: 0, flexDirection: 'row' },
  icon: { marginRight: SpacingScale.sm },
  text: { flexShrink: 1 },
});
