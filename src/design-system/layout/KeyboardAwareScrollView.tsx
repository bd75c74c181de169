import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { KeyboardSpacer } from './KeyboardSpacer';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** The scroll view of forms. Its parent lays out a column: the room for the keyboard follows as a sibling. */
export const KeyboardAwareScrollView = (props: KeyboardAwareScrollViewProps) => (
  <>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
    <KeyboardSpacer />
  </>
);
