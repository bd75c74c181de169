import type { ReactNode } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

interface Props {
  title: string;
  message?: string;
  role: 'alertdialog' | 'dialog';
  testID: string;
  /** Without it neither the back button nor Escape closes the window. */
  onClose?: () => void;
  children: ReactNode;
}

const stayOpen = () => {};

/** A white card above everything else, open dialogs included; it keeps the keyboard's focus inside. */
export function WindowFrame({ title, message, role, testID, onClose, children }: Props) {
  return (
    <Modal transparent animationType="none" aria-label={title} onRequestClose={onClose ?? stayOpen}>
      <View style={styles.shade}>
        <View style={styles.card} role={role} aria-modal aria-label={title} testID={testID}>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
            <Text style={styles.title} role="heading">
              {title}
            </Text>
            {message ? <Text style={styles.message}>{message}</Text> : null}
            {children}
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
    <Pressable
      role="button"
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.button, quiet && styles.quietButton, pressed && styles.pressed]}
    >
      <Text style={[styles.buttonText, quiet && styles.quietButtonText]}>{text}</Text>
    </Pressable>
  );
}

const blue = '#1F5FBF';

const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: 'rgba(15, 35, 55, 0.45)' },
  card: { width: '100%', maxWidth: 400, maxHeight: '90%', borderRadius: 20, backgroundColor: '#FFFFFF', overflow: 'hidden' },
  scroll: { flexGrow: 0 },
  content: { padding: 24, gap: 12 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: '#14283C' },
  message: { fontSize: 17, lineHeight: 25, color: '#3B4D5F', marginBottom: 8 },
  button: {
    minHeight: 52,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: blue,
  },
  quietButton: { backgroundColor: '#E9F0FA' },
  pressed: { opacity: 0.75 },
  buttonText: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: '#FFFFFF', textAlign: 'center' },
  quietButtonText: { color: blue },
});
