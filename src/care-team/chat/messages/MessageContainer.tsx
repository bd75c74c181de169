import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

interface MessageContainerProps {
  /** The patient's own. */
  outbound: boolean;
  isLastInGroup: boolean;
  children: ReactNode;
}

const look = ({ outbound, isLastInGroup }: MessageContainerProps) => [
  styles.bubble,
  outbound ? styles.outbound : styles.inbound,
  isLastInGroup && styles.last,
  isLastInGroup && (outbound ? styles.outboundTail : styles.inboundTail),
];

/** The bubble around a message: whose it is, and where a run of messages ends. */
export const MessageContainer = (props: MessageContainerProps) => <View style={look(props)}>{props.children}</View>;

/** A bubble that can be pressed anywhere. The button in it serves the keyboard and screen readers. */
export const MessageContainerPressable = ({ onPress, ...props }: MessageContainerProps & { onPress: () => void }) => (
  <KeyboardDismissingPressable
    role="none"
    accessible={false}
    tabIndex={-1}
    testID="messageContainerPressable"
    onPress={onPress}
    style={({ pressed }) => [look(props), pressed && styles.pressed]}
  >
    {props.children}
  </KeyboardDismissingPressable>
);

const free = 72;
const styles = StyleSheet.create({
  bubble: {
    marginBottom: SpacingScale.xsm,
    padding: SpacingScale.sm2,
    borderRadius: 20,
    overflow: 'hidden',
    maxWidth: '100%', // browsers make it as wide as its longest word
  },
  inbound: { alignSelf: 'flex-start', marginRight: free, backgroundColor: Colors.white },
  outbound: { alignSelf: 'flex-end', marginLeft: free, backgroundColor: Colors.strongBlue },
  last: { marginBottom: SpacingScale.md },
  inboundTail: { borderBottomLeftRadius: 4 },
  outboundTail: { borderBottomRightRadius: 4 },
  pressed: { backgroundColor: '#f9f9f9' },
});
