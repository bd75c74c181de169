import type { Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { withoutMarkup } from '../mentions';
import { MentionText } from '../parts/MentionText';

/** Gives the last line its height, also while it is empty. */
const anchor = '\u200B';

/**
 * A text field whose value holds mentions, and which tells what is typed as it is read. Browsers colour no part of a field: the
 * words stand in a layer behind it, which is also as high as they need.
 */
export const MentionField = ({ value = '', placeholder, style, ...rest }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <View style={styles.field}>
    <View aria-hidden>
      <MentionText text={(value || (placeholder ?? '')) + anchor} style={[style, !value && styles.unseen]} />
    </View>
    <TextInput {...rest} placeholder={placeholder} value={withoutMarkup(value)} style={[style, styles.typed]} />
  </View>
);

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  field: { flex: 1, minWidth: 0 },
  typed: { ...StyleSheet.absoluteFill, color: 'transparent', overflow: 'hidden', caretColor: 'black' } as object,
});
