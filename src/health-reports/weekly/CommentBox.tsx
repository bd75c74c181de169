import { StyleSheet, View } from 'react-native';

import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { messageField } from '@/design-system/inputs/messageField';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H4 } from '@/design-system/typography/H4';
import { Subtitle } from '@/design-system/typography/Subtitle';

interface CommentBoxProps {
  message: string;
  onOpen: () => void;
}

/** Shows the comment. Focusing the box opens the page on which it is written. */
export const CommentBox = ({ message, onOpen }: CommentBoxProps) => (
  <View style={styles.column}>
    <H4 aria-level={2} translate="TRANSLATION.WEEKLY_HEALTH_PAGE.MESSAGE_HEADER" style={styles.heading} />
    <StandardTextInput
      {...messageField}
      scrollEnabled
      value={message}
      translatePlaceholder="TRANSLATION.WEEKLY_HEALTH_PAGE.MESSAGE_PLACEHOLDER"
      showSoftInputOnFocus={false}
      onFocus={onOpen}
      inputStyle={[messageField.inputStyle, styles.box]}
    />
    <Subtitle translate="TRANSLATION.WEEKLY_HEALTH_PAGE.TIP_BODY" color={Colors.tipColor} />
  </View>
);

const styles = StyleSheet.create({
  column: { gap: SpacingScale.md },
  heading: { textAlign: 'center' },
  box: { maxHeight: 145 },
});
