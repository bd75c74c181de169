import type { StyleProp, TextStyle } from 'react-native';

import { blue } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';

import { findMentions } from '../mentions';

/** What a member wrote; who is mentioned in it stands out. */
export const MentionText = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <Body style={style}>
    {findMentions(text).map(({ text: words, mentionedId }, index) =>
      mentionedId === undefined ? (
        words
      ) : (
        <Body key={index} style={[style, { color: blue._100 }]}>
          {words}
        </Body>
      ),
    )}
  </Body>
);
