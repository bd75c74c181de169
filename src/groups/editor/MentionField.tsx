import type { Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { withoutMarkup } from '../mentions';
import { MentionText } from '../parts/MentionText';

/** Gives the last line its height even when it is empty. */
const anchor = '\u200B';

/**
 * A text field whose value contains mention markup. `onChangeText` receives the text without it. Browsers cannot colour parts of a
 * field, so its own text is transparent: a layer behind it shows the coloured words, and gives the field its height.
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
