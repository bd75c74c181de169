import { use, type Ref } from 'react';
import {
  Keyboard,
  Pressable,
  type GestureResponderEvent,
  type PressableProps,
  type PressableStateCallbackType,
  type View,
} from 'react-native';

import { LockedContext } from '../forms/Locked';
import { pressedBySpace } from './pressedBySpace';
import { usePressGuard, type Action } from './usePressGuard';

export interface KeyboardDismissingPressableProps extends Omit<PressableProps, 'onPress' | 'disabled'> {
  onPress?: Action<GestureResponderEvent>;
  disabled?: boolean;
  /** Whether a press that counts puts the on-screen keyboard away. */
  dismissKeyboard?: boolean;
  ref?: Ref<View>;
}

/** What every control is pressed through: one action at a time. */
export function KeyboardDismissingPressable({
  onPress,
  dismissKeyboard = true,
  role = 'button',
  disabled = false,
  style,
  ...rest
}: KeyboardDismissingPressableProps) {
  const press = usePressGuard(use(LockedContext) ? undefined : onPress, dismissKeyboard ? Keyboard.dismiss : undefined);
  // A form may lie behind its disabled button and answer taps on it, so no part of the button may keep them.
  const styleOf = (state: PressableStateCallbackType) => [typeof style === 'function' ? style(state) : style, disabled && through];

  return <Pressable {...(role !== 'button' && pressedBySpace)} role={role} disabled={disabled} {...rest} onPress={press} style={styleOf} />;
}

const through = { pointerEvents: 'none' } as const;
