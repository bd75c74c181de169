import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/design-system/icons/Glyph';
import { messageField } from '@/design-system/inputs/messageField';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { H5 } from '@/design-system/typography/H5';

interface FollowUpMessageProps {
  text: string;
  onTextChange: (text: string) => void;
  onTextFocus: (focused: boolean) => void;
}

/** A few words to the physiotherapist, for those who want to. */
export const FollowUpMessage = ({ text, onTextChange, onTextFocus }: FollowUpMessageProps) => (
  <View style={styles.column}>
    <H5 aria-level={2} translate="TRANSLATION.EXERCISE_PAGE.FOLLOW_UP_HEADER" />
    <StandardTextInput
      {...messageField}
      testID="followUpMessageTextInput"
      translatePlaceholder="TRANSLATION.EXERCISE_PAGE.FOLLOW_UP_PLACEHOLDER"
      value={text}
      onChangeText={onTextChange}
      onFocus={() => onTextFocus(true)}
      onBlur={() => onTextFocus(false)}
    />
    <View style={styles.information}>
      <Glyph name="information" size={20} color={Colors.secondary} />
      <BodySmall translate="TRANSLATION.EXERCISE_PAGE.FOLLOW_UP_INFORMATION" color={Colors.secondary} style={styles.text} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { marginTop: SpacingScale.lg, gap: SpacingScale.sm },
  information: { flexDirection: 'row', gap: SpacingScale.sm },
  text: { flex: 1 },
});
