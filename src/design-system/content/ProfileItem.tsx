import { StyleSheet } from 'react-native';

import { useVersionInformation } from '@/core/root/contexts';
import type { TranslationKey } from '@/localisation/textKeys';

import type { GlyphName } from '../icons/Glyph';
import { SpacingScale } from '../tokens/spacing';
import { IconListItem } from './IconListItem';

interface ProfileItemProps {
  title: TranslationKey;
  icon: GlyphName;
  onPress?: () => void;
  testID?: string;
  /** The row that tells of a newer app. */
  isAppUpdateItem?: boolean;
}

export function ProfileItem({ title, icon, onPress, testID, isAppUpdateItem = false }: ProfileItemProps) {
  const version = useVersionInformation();
  return (
    <IconListItem
      testID={testID}
      translationKey={title}
      icon={icon}
      onPress={onPress}
      showRedDot={isAppUpdateItem && version?.needsUpdate === true}
      style={styles.item}
    />
  );
}

const styles = StyleSheet.create({ item: { marginBottom: SpacingScale.sm } });
