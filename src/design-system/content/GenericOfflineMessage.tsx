import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';
import { network } from '@/platform/network';
import { updates } from '@/platform/updates';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { blue } from '../tokens/colors';
import { Body } from '../typography/Body';
import { H3 } from '../typography/H3';
import { OfflinePicture } from './OfflinePicture';

/** Without a connection a browser would start anew later, when the patient may be in the middle of something. */
async function startAnew() {
  if (await network.reachable()) await updates.restart();
}

interface GenericOfflineMessageProps {
  translateHeader?: TranslationKey;
  translateMessage?: TranslationKey;
  /** What "Try again" does; without it the app starts anew. */
  onRetry?: () => unknown;
}

/** Stands in place of a screen's content while the device is offline. */
export function GenericOfflineMessage({
  translateHeader = 'TRANSLATION.OFFLINE.GENERIC_HEADER',
  translateMessage = 'TRANSLATION.OFFLINE.GENERIC_MESSAGE',
  onRetry = startAnew,
}: GenericOfflineMessageProps) {
  return (
    <View style={styles.page}>
      <OfflinePicture />
      <H3 translate={translateHeader} testID="offlineHeader" style={styles.header} />
      <Body translate={translateMessage} style={styles.message} />
      <KeyboardDismissingPressable onPress={onRetry} style={styles.button}>
        <Body translate="TRANSLATION.TRY_AGAIN" color={blue._100} style={styles.centred} />
      </KeyboardDismissingPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: blue._15 },
  header: { marginTop: 8, marginHorizontal: 16, textAlign: 'center' },
  message: { marginTop: 16, marginHorizontal: 44, textAlign: 'center' },
  // The label stands 16 points below the message, in the middle of a finger's height.
  button: { minHeight: 44, justifyContent: 'center', marginTop: 6, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
});
