import { createContext, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

/** Whether the controls around here leave their values as they are. */
export const LockedContext = createContext(false);

interface LockedProps {
  when: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Stands around entries that are being sent: a change, by touch or by keyboard, would not go with them and be lost. */
export const Locked = ({ when, style, children }: LockedProps) => (
  <LockedContext value={when}>
    <View style={[style, when && untouchable]}>{children}</View>
  </LockedContext>
);

const untouchable = { pointerEvents: 'none' } as const;
