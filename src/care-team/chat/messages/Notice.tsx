import { StyleSheet, View } from 'react-native';

import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmall } from '@/design-system/typography/BodySmall';
import type { Translation } from '@/design-system/typography/translated';
import type { TranslationKey } from '@/localisation/textKeys';

/** Words of the app itself, between the messages. */
export const Notice = <Key extends TranslationKey>(props: Translation<Key>) => (
  <View style={styles.box}>
    <BodySmall {...props} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    maxWidth: 260,
    minWidth: 160,
    marginTop: SpacingScale.md,
    marginBottom: SpacingScale.md2,
    padding: SpacingScale.sm,
    borderRadius: 12,
    backgroundColor: blue._30,
  },
  text: { textAlign: 'center' },
});
