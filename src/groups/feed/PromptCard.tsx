import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H4 } from '@/design-system/typography/H4';
import type { TranslationKey } from '@/localisation/textKeys';

import { CardButton } from '../parts/CardButton';
import { card } from './feedStyles';

interface PromptCardProps {
  title: TranslationKey;
  body: TranslationKey;
  button: TranslationKey;
  picture: number;
  onPress: () => void;
}

/** Asks the patient to take part: a few words, a picture and one thing to do. */
export const PromptCard = ({ title, body, button, picture, onPress }: PromptCardProps) => (
  <View style={[card, styles.card]}>
    <View style={styles.row}>
      <View style={styles.words}>
        <H4 aria-level={2} translate={title} />
        <Body translate={body} />
      </View>
      <Image source={picture} contentFit="contain" aria-hidden style={styles.picture} />
    </View>
    <CardButton icon="write" translate={button} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.md, padding: SpacingScale.md },
  words: { flex: 1, gap: SpacingScale.xsm },
  picture: { width: 82, height: 110 },
});
