import { ScrollView } from 'react-native';

import type { KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';

/** iOS makes room for the keyboard itself, and brings the field that is typed into above it, which a mere spacer would not. */
export const KeyboardAwareScrollView = (props: KeyboardAwareScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets {...props} />
);
