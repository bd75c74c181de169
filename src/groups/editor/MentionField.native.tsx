import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { MentionWords } from '../parts/MentionText';

/** A text field whose value contains mention markup. `onChangeText` receives the text without it. */
export const MentionField = ({ value = '', ...rest }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput {...rest}>
    <MentionWords text={value} />
  </TextInput>
);
