import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

import { MentionWords } from '../parts/MentionText';

/** A text field whose value holds mentions, and which tells what is typed as it is read. */
export const MentionField = ({ value = '', ...rest }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput {...rest}>
    <MentionWords text={value} />
  </TextInput>
);
