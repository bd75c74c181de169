import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { KeyboardSpacer } from './KeyboardSpacer';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The keyboard has come, and the page has made room. iPhones then bring only the app's own fields into view, and not the card's. */
  onKeyboardShown?: () => void;
}

/** The scroll view of forms. Its parent lays out a column: the room for the keyboard follows as a sibling. */
export const KeyboardAwareScrollView = ({ onKeyboardShown, ...props }: KeyboardAwareScrollViewProps) => (
  <>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} />
    <KeyboardSpacer onRoomMade={onKeyboardShown} />
  </>
);
