import { StyleSheet, View } from 'react-native';

import { StandardButton } from '../buttons/StandardButton';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';
import { H3 } from '../typography/H3';

/** What stands in place of content that could not be fetched: what happened, and a way to try again. */
export const LoadFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={styles.page} role="alert">
    <H3 translate="TRANSLATION.OFFLINE.GENERIC_HEADER" style={styles.text} />
    <Body translate="TRANSLATION.OFFLINE.GENERIC_MESSAGE" style={styles.text} />
    <StandardButton translate="TRANSLATION.TRY_AGAIN" onPress={onRetry} testID="tryAgain" />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: SpacingScale.lg, gap: SpacingScale.md },
  text: { textAlign: 'center' },
});
