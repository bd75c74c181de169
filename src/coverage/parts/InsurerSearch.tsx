import type { Ref } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { TextButton } from '@/design-system/buttons/TextButton';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

interface InsurerSearchProps {
  ref?: Ref<TextInput>;
  value: string;
  onChangeText: (text: string) => void;
  onCancel: () => void;
}

/** Stands above an `InsurerList`. */
export const InsurerSearch = ({ ref, value, onChangeText, onCancel }: InsurerSearchProps) => (
  <View style={styles.row}>
    <SearchInput
      ref={ref}
      value={value}
      onChangeText={onChangeText}
      translatePlaceholder="TRANSLATION.SEARCH"
      autoCorrect={false}
      textAlign="left"
      style={styles.field}
    />
    <TextButton translate="TRANSLATION.CANCEL" onPress={onCancel} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    ...readingColumn,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.md,
    paddingHorizontal: SpacingScale.md,
    paddingBottom: SpacingScale.sm,
  },
  field: { flex: 1 },
});
