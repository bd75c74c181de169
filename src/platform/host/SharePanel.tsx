import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { WindowButton, WindowFrame } from './WindowFrame';
import { closeWindow, type HostWindow } from './windows';
import { hostWords } from './words';

/** Offers the text for copying where the browser has no sharing of its own. */
export function SharePanel({ window }: { window: Extract<HostWindow, { kind: 'share' }> }) {
  const [copyFailed, setCopyFailed] = useState(false);
  const words = hostWords();

  function close(copied: boolean) {
    closeWindow(window);
    window.onClosed(copied);
  }

  async function copy() {
    try {
      await navigator.clipboard.writeText(window.text);
      close(true);
    } catch {
      setCopyFailed(true);
    }
  }

  return (
    <WindowFrame title={words.share} role="dialog" testID="shareWindow" onClose={() => close(false)}>
      <Text selectable style={styles.text}>
        {window.text}
      </Text>
      {copyFailed && (
        <Text role="alert" style={styles.failed}>
          {words.copyFailed}
        </Text>
      )}
      <WindowButton text={words.copy} testID="shareCopy" onPress={() => void copy()} />
      <WindowButton quiet text={words.close} testID="shareClose" onPress={() => close(false)} />
    </WindowFrame>
  );
}

const styles = StyleSheet.create({
  text: { padding: 16, borderRadius: 12, backgroundColor: '#F2F6FA', fontSize: 16, lineHeight: 24, color: '#14283C' },
  failed: { fontSize: 16, lineHeight: 24, color: '#A3302A' },
});
