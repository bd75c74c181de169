import { use, type Ref } from 'react';
// oxlint-disable-next-line no-restricted-imports -- what all others are made of
import { Keyboard, Pressable, type GestureResponderEvent, type PressableProps, type View } from 'react-native';

import { LockedContext } from '../forms/Locked';
import { pressedByKey } from './pressedByKey';
import { isSecondTap } from './secondTap';
import { usePressGuard, type Action } from './usePressGuard';

export interface KeyboardDismissingPressableProps extends Omit<PressableProps, 'onPress' | 'disabled'> {
  onPress?: Action<GestureResponderEvent>;
  disabled?: boolean;
  /** Whether a press that counts puts the on-screen keyboard away. */
  dismissKeyboard?: boolean;
  /** The same value for all parts of one control, such as the numbers of a scale: quick taps on neighbours then all count. */
  partOf?: unknown;
  ref?: Ref<View>;
}

/**
 * Everything that can be pressed is made of this. It runs one action at a time, and a double tap does not press what its first half has
 * brought under the finger.
 */
export function KeyboardDismissingPressable({
  onPress,
  dismissKeyboard = true,
  role = 'button',
  disabled = false,
  partOf,
  ...rest
}: KeyboardDismissingPressableProps) {
  const press = usePressGuard(use(LockedContext) ? undefined : onPress, dismissKeyboard ? Keyboard.dismiss : undefined);
  return (
    <Pressable
      {...(role !== 'button' && pressedByKey(role))}
      role={role}
      disabled={disabled}
      {...rest}
      onPress={event => (isSecondTap(event, partOf) ? undefined : press(event))}
    />
  );
}
