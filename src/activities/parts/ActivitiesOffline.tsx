import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import type { Action } from '@/design-system/buttons/usePressGuard';
import { OfflinePicture } from '@/design-system/content/OfflinePicture';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

/** Stands in place of the day's activities when they could not be fetched. */
export const ActivitiesOffline = ({ onRetry }: { onRetry: Action }) => (
  <View role="alert" style={styles.page}>
    <OfflinePicture />
    <H3 translate="TRANSLATION.OFFLINE.ACTIVITIES.HEADER" style={styles.text} />
    <Body translate="TRANSLATION.OFFLINE.ACTIVITIES.MESSAGE" style={styles.text} />
    <KeyboardDismissingPressable onPress={onRetry} style={styles.button}>
      <Body translate="TRANSLATION.TRY_AGAIN" color={blue._100} style={styles.text} />
    </KeyboardDismissingPressable>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SpacingScale.sm,
    padding: SpacingScale.xl,
    backgroundColor: blue._15,
  },
  text: { textAlign: 'center' },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: SpacingScale.md },
});
