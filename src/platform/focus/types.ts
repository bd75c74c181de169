import type { FocusEvent, Text, View } from 'react-native';

export interface Focus {
  /** Brings keyboard and screen reader to a view. As the `ref` of a step's heading it does so as soon as the step comes. */
  takeFocus(view: View | Text | null): void | (() => void);
  /** Lets whoever comes to a text of several lines go on at its end. A press still puts the caret where it is. */
  goOnWriting(event: FocusEvent): void;
  /** Whether the patient goes through this part of the screen by keyboard, or through the phone by screen reader. */
  isWithoutPointer(view: View): Promise<boolean>;
}
