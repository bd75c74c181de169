import { StyleSheet } from 'react-native';

import { useIsOffline } from '@/core/device/useIsOffline';

import { StandardButton } from '../buttons/StandardButton';
import { LiveMessage } from '../content/LiveMessage';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';
import { H3 } from '../typography/H3';

/** What stands in place of content that could not be fetched: what happened, and a way to try again. */
export function LoadFailed({ onRetry }: { onRetry: () => unknown }) {
  const isOffline = useIsOffline();
  return (
    <LiveMessage style={styles.page}>
      <H3 translate={isOffline ? 'TRANSLATION.OFFLINE.GENERIC_HEADER' : 'TRANSLATION.ERROR_MESSAGES.DEFAULT_HEADER'} style={styles.text} />
      <Body translate={isOffline ? 'TRANSLATION.OFFLINE.GENERIC_MESSAGE' : 'TRANSLATION.ERROR_MESSAGES.DEFAULT'} style={styles.text} />
      <StandardButton translate="TRANSLATION.TRY_AGAIN" onPress={onRetry} testID="tryAgain" />
    </LiveMessage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: SpacingScale.lg, gap: SpacingScale.md },
  text: { textAlign: 'center' },
});
