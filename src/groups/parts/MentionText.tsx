import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { blue } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';

import { findMentions } from '../mentions';

/** A text with its mentions highlighted, for use inside another text or a field. */
export const MentionWords = ({ text }: { text: string }) =>
  findMentions(text).map((part, index) =>
    part.mentionedId === undefined ? (
      part.text
    ) : (
      <Text key={index} style={styles.name}>
        {part.text}
      </Text>
    ),
  );

/** What a member wrote. */
export const MentionText = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <Body style={style}>
    <MentionWords text={text} />
  </Body>
);

const styles = StyleSheet.create({ name: { color: blue._100 } });
