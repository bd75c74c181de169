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
  /** The same for all pressables that are one control together. Without it, a quick tap close to the last one may count as its slip. */
  partOf?: unknown;
  ref?: Ref<View>;
}

/** What every control is pressed through: one action at a time. */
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
