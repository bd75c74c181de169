import { StyleSheet, View } from 'react-native';

import { useApi } from '@/core/server/useApi';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { openSettings } from '@/design-system/links/linking';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

/** Shows the way to the system settings, without which the call cannot begin. */
export function PermissionPanel({ kind }: { kind: 'VIDEO_CALL' | 'VOICE_CALL' }) {
  const { escalateError } = useApi();
  return (
    <View style={styles.card}>
      <H3 translate={`TRANSLATION.${kind}.PERMISSION_HEADING`} style={styles.centred} />
      <Body translate={`TRANSLATION.${kind}.PERMISSION_BODY`} style={styles.centred} />
      <StandardButton
        translate="TRANSLATION.VIDEO_CALL.PERMISSION_REDIRECT_BUTTON"
        testID="settingsRedirectButton"
        onPress={() => openSettings().catch((error: unknown) => escalateError(error, null))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 400,
    gap: SpacingScale.md,
    padding: SpacingScale.lg,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  centred: { textAlign: 'center' },
});
