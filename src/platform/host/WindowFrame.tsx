import type { ReactNode } from 'react';
// oxlint-disable-next-line no-restricted-imports -- the design system lies above this layer
import { Modal, Platform, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { lift } from '../topLayer/lift';

interface Props {
  title: string;
  message?: string;
  role: 'alertdialog' | 'dialog';
  testID: string;
  /** Without it neither the back button nor Escape closes the window. */
  onClose?: () => void;
  /** Side by side where they fit, else one under another. */
  buttons: ReactNode;
  children?: ReactNode;
}

const stayOpen = () => {};

/** A white card above everything else, open dialogs included; it keeps the keyboard's focus inside. */
export function WindowFrame({ title, message, role, testID, onClose, buttons, children }: Props) {
  return (
    <Modal transparent animationType="none" aria-label={title} onRequestClose={onClose ?? stayOpen}>
      <View ref={lift} style={styles.shade}>
        <View style={[styles.card, unframed]} role={role} aria-modal aria-label={title} tabIndex={-1} testID={testID}>
          <ScrollView style={styles.scroll}>
            <View style={styles.content}>
              <Text style={styles.title} role="heading">
                {title}
              </Text>
              {message ? <Text style={styles.message}>{message}</Text> : null}
              {children}
            </View>
            <View style={styles.buttons}>{buttons}</View>
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
}

interface ButtonProps {
  text: string;
  quiet?: boolean;
  testID?: string;
  onPress: () => void;
}

export function WindowButton({ text, quiet = false, testID, onPress }: ButtonProps) {
  return (
    <Pressable role="button" testID={testID} onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
      <Text style={[styles.buttonText, quiet && styles.quietText]}>{text}</Text>
    </Pressable>
  );
}

/** The app's typeface, under the names that its fonts have once they are loaded; browsers take the system's until then. */
const family = (weight: 500 | 700 | 900) => `MuseoSans-${weight}${Platform.OS === 'web' ? ', System' : ''}`;

/** The card has the focus at first, but is no control: it shows no ring around it. */
const unframed: object = { outlineStyle: 'none' };

/** Running text in these windows. */
export const windowText = { fontFamily: family(500), fontSize: 16, lineHeight: 24, color: '#3C4C60' } as const;

// The looks of the app's own dialogs. The blue is darker than theirs: these windows are read when something has gone wrong.
const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: '#0E407E40',
  },
  card: { width: '100%', maxWidth: 400, maxHeight: '90%', borderRadius: 20, backgroundColor: '#FFFFFF', overflow: 'hidden' },
  scroll: { flexGrow: 0 },
  content: { paddingHorizontal: 20, paddingVertical: 24, gap: 12 },
  title: { fontFamily: family(700), fontSize: 22, lineHeight: 32, color: '#3C4C60', textAlign: 'center' },
  message: { ...windowText, textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  button: {
    flexGrow: 1,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: '#EDF4FC',
    borderTopWidth: 1,
    outlineOffset: -4,
    // The border of the first button lies outside the card.
    borderLeftWidth: 1,
    marginLeft: -1,
  },
  pressed: { opacity: 0.6 },
  buttonText: {
    fontFamily: family(900),
    fontSize: 14,
    lineHeight: 20,
    letterSpacing: 1.25,
    textTransform: 'uppercase',
    textAlign: 'center',
    color: '#2F6FBA',
  },
  quietText: { color: '#536479' },
});
