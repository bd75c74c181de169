import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { WindowButton, WindowFrame } from './WindowFrame';
import { closeWindow, type HostWindow } from './windows';
import { hostWords } from './words';

// Rarely needed, so it stays out of the first page.
const WebPage = lazy(async () => ({ default: (await import('../webPage')).WebPage }));

/** The bank's own page, on which the patient accepts a payment. */
export function BankWindow({ window }: { window: Extract<HostWindow, { kind: 'bank' }> }) {
  const words = hostWords();

  function close() {
    closeWindow(window);
    window.onClosed();
  }

  return (
    <WindowFrame
      title={words.bank}
      role="dialog"
      testID="bankWindow"
      onClose={close}
      buttons={<WindowButton quiet text={words.close} testID="bankClose" onPress={close} />}
    >
      <View style={styles.page}>
        <Suspense fallback={null}>
          <WebPage address={window.address} />
        </Suspense>
      </View>
    </WindowFrame>
  );
}

const styles = StyleSheet.create({ page: { height: 360 } });
