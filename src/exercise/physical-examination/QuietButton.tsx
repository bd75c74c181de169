import { StyleSheet } from 'react-native';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Colors } from '@/design-system/tokens/colors';
import type { TranslationKey } from '@/localisation/textKeys';

/** The answer that leaves the examination for later. */
export const QuietButton = ({ translate, onPress }: { translate: TranslationKey; onPress: () => void }) => (
  <StandardButton translate={translate} onPress={onPress} style={styles.plain} pressedStyle={styles.plain} textStyle={styles.text} />
);

const styles = StyleSheet.create({ plain: { backgroundColor: 'transparent' }, text: { color: Colors.secondary } });
