import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { TagIcon } from '../icons/TagIcon';
import { dark_blue, orange } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Caption } from '../typography/Caption';
import type { Translated, Translation } from '../typography/translated';

/** A label over the upper right corner of a card, such as "Popular choice". */
export function Pill<Key extends TranslationKey>(props: Translation<Key>) {
  const { translate, translateParams }: Translated = props;
  return (
    <View style={styles.pill}>
      <TagIcon size={14} color={dark_blue._90} />
      <Caption translate={translate} translateParams={translateParams} color={dark_blue._90} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: -12,
    right: SpacingScale.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.xsm,
    minHeight: 24,
    paddingHorizontal: SpacingScale.sm,
    borderRadius: 4,
    backgroundColor: orange._40,
  },
});
