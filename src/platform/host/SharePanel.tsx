import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { clipboard } from '../clipboard';
import { WindowButton, WindowFrame, windowText } from './WindowFrame';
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
      await clipboard.copy(window.text);
      close(true);
    } catch {
      setCopyFailed(true);
    }
  }

  return (
    <WindowFrame
      title={words.share}
      role="dialog"
      testID="shareWindow"
      onClose={() => close(false)}
      buttons={
        <>
          <WindowButton quiet text={words.close} testID="shareClose" onPress={() => close(false)} />
          <WindowButton text={words.copy} testID="shareCopy" onPress={() => void copy()} />
        </>
      }
    >
      <Text selectable style={styles.text}>
        {window.text}
      </Text>
      {copyFailed && (
        <Text role="alert" style={styles.failed}>
          {words.copyFailed}
        </Text>
      )}
    </WindowFrame>
  );
}

const styles = StyleSheet.create({
  text: { ...windowText, padding: 16, borderRadius: 12, backgroundColor: '#F5F8FC' },
  failed: { ...windowText, color: '#A3302A' },
});
