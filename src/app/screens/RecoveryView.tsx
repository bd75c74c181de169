import { StyleSheet, View } from 'react-native';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { blue, Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';
import { updates } from '@/platform/updates';

/** Shown when the app cannot go on: a restart is the one way out. */
export const RecoveryView = () => (
  <SafeAreaView testID="RecoveryView" style={styles.page}>
    <View style={styles.message} role="alert">
      <ExclamationIcon />
      <H5 translate="TRANSLATION.ERROR_MESSAGES.APP_CRASH_TITLE" style={styles.title} />
      <Body translate="TRANSLATION.ERROR_MESSAGES.APP_CRASH_TEXT" style={styles.text} />
    </View>
    <StandardButton translate="TRANSLATION.TRY_AGAIN" onPress={() => updates.restart()} style={styles.button} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10, paddingHorizontal: SpacingScale.lg },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: SpacingScale.md, marginBottom: SpacingScale.sm, textAlign: 'center' },
  text: { textAlign: 'center', color: Colors.secondary },
  button: { ...Shadows.button, marginBottom: SpacingScale.md },
});
