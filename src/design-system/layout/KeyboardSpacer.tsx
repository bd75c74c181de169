import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';
import { KeyboardAvoidingView } from 'react-native';

/** Stands below a screen's content and grows by the height with which the keyboard covers it, where the system makes no room itself. */
export function KeyboardSpacer({ topSpacing = 0 }: { topSpacing?: number }) {
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  return <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={headerHeight + topSpacing} />;
}
