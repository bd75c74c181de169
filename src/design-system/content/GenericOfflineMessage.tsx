import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { OfflinePicture } from '@/design-system/content/OfflinePicture';
import { blue } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { network } from '@/platform/network';
import { updates } from '@/platform/updates';

/** Starting anew without a connection would leave a browser with its own error page. */
async function startAnew() {
  if (await network.reachable()) await updates.restart();
}

/** Stands in place of a screen's content while the device is offline. */
export function GenericOfflineMessage() {
  return (
    <View style={styles.page}>
      <OfflinePicture />
      <H3 translate="TRANSLATION.OFFLINE.GENERIC_HEADER" testID="offlineHeader" style={styles.header} />
      <Body translate="TRANSLATION.OFFLINE.GENERIC_MESSAGE" style={styles.message} />
      <KeyboardDismissingPressable onPress={startAnew} style={styles.button}>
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
