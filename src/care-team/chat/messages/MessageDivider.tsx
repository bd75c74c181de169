import { StyleSheet, View } from 'react-native';

import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Overline } from '@/design-system/typography/Overline';
import type { TranslationKey } from '@/localisation/textKeys';

/** A band across the conversation: here the chat was opened or closed. */
export const MessageDivider = ({ translate }: { translate: TranslationKey }) => (
  <View style={styles.band}>
    <Overline translate={translate} style={styles.text} />
  </View>
);

// Wider than any window: the list cuts it off.
const beyond = 2000;
const styles = StyleSheet.create({
  band: {
    justifyContent: 'center',
    minHeight: 32,
    marginTop: SpacingScale.md2,
    marginBottom: SpacingScale.md2,
    marginHorizontal: -beyond,
    paddingHorizontal: beyond,
    backgroundColor: blue._30,
  },
  text: { textAlign: 'center' },
});
