import { createContext, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

/** Whether the fields and buttons in here are read-only. */
export const LockedContext = createContext(false);

interface LockedProps {
  when: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** Makes fields and buttons read-only while their values are being sent: a change would not be part of them, and would be lost. */
export const Locked = ({ when, style, testID, children }: LockedProps) => (
  <LockedContext value={when}>
    <View testID={testID} style={[style, when && untouchable]}>
      {children}
    </View>
  </LockedContext>
);

const untouchable = { pointerEvents: 'none' } as const;
