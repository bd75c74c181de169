import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Colors } from '@/design-system/tokens/colors';
import { useTranslate } from '@/localisation/useTranslate';

import type { ReactionType } from '../post';
import { reactions } from './reactions';

const others = ['celebration', 'hug'] as const;

interface ReactionButtonsProps {
  own: ReactionType | undefined;
  onChoose: (type: ReactionType) => void;
}

/** For screen readers and keyboards, which cannot hold and slide. Each button shows only while the keyboard is on it. */
export function ReactionButtons({ own, onChoose }: ReactionButtonsProps) {
  const translate = useTranslate();
  return others.map(type => (
    <KeyboardDismissingPressable
      key={type}
      aria-label={translate(reactions[type].label)}
      aria-pressed={own === type}
      onPress={() => onChoose(type)}
      style={state => ('focused' in state && state.focused ? styles.shown : styles.unseen)}
    >
      <Image source={reactions[type].picture} contentFit="contain" style={styles.picture} />
    </KeyboardDismissingPressable>
  ));
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
  shown: { position: 'absolute', bottom: 44, padding: 4, borderRadius: 12, backgroundColor: Colors.white },
  picture: { width: 40, height: 38 },
});
