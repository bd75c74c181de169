import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

import { CallWindow } from './CallWindow';

interface CallModalContainerProps {
  label: string;
  /** Closes the window with a press beside it, too. Without it only the window's buttons do. */
  onDismiss?: () => void;
  children: ReactNode;
  /** Always in view, however large the texts are. */
  buttons: ReactNode;
}

/** A white card above whatever screen stands. */
export const CallModalContainer = ({ label, onDismiss, children, buttons }: CallModalContainerProps) => (
  <View style={styles.layer}>
    <KeyboardDismissingPressable role="none" accessible={false} tabIndex={-1} onPress={onDismiss} style={styles.backdrop} />
    <CallWindow label={label} onBack={onDismiss} style={styles.card}>
      <ScrollView alwaysBounceVertical={false} style={styles.scroll}>
        {children}
      </ScrollView>
      {buttons}
    </CallWindow>
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: SpacingScale.lg2 },
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto', backgroundColor: Colors.overlayBackground, opacity: 0.45 },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 400,
    maxHeight: 500,
    borderRadius: 20,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
});
