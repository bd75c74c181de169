import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { KeyboardSpacer } from './KeyboardSpacer';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  topSpacing?: number;
  ref?: Ref<ScrollView>;
}

/** The scroll view of forms. Its parent lays out a column: the room for the keyboard follows as a sibling. */
export function KeyboardAwareScrollView({ topSpacing, ...rest }: KeyboardAwareScrollViewProps) {
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" {...rest} />
      <KeyboardSpacer topSpacing={topSpacing} />
    </>
  );
}
