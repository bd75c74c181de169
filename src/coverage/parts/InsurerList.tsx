import { FlashList } from '@shopify/flash-list';
import { memo, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Insurer } from '@/core/insurance/insurers';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { useResultsFromTop } from '@/design-system/layout/useResultsFromTop';
import { WhileShown } from '@/design-system/layout/WhileShown';
import { blue, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';

interface InsurerItemProps {
  item: Insurer;
  onPress: (insurer: Insurer) => unknown;
}

const InsurerItem = memo(function InsurerItem({ item, onPress }: InsurerItemProps) {
  return (
    <KeyboardDismissingPressable onPress={() => onPress(item)} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      <Body color={dark_blue._90}>{item.name}</Body>
    </KeyboardDismissingPressable>
  );
});

interface InsurerListProps {
  insurers: readonly Insurer[];
  /** Only those with this text in their name are shown, whatever its letters' case. */
  search?: string;
  /** Scrolls with them. */
  header?: ReactElement;
  onPress: (insurer: Insurer) => unknown;
}

/** All insurers of the country: hundreds, perhaps thousands. */
export function InsurerList({ insurers, search = '', header, onPress }: InsurerListProps) {
  const { bottom } = useSafeAreaInsets();
  const results = useResultsFromTop<Insurer>(search);
  const wanted = search.toLowerCase();
  const found = insurers.filter(({ name }) => name.toLowerCase().includes(wanted));

  return (
    <WhileShown>
      <FlashList
        {...results}
        data={found}
        renderItem={({ item }) => <InsurerItem item={item} onPress={onPress} />}
        ListHeaderComponent={header}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: SpacingScale.md, paddingBottom: bottom + SpacingScale.md }}
      />
    </WhileShown>
  );
}

const styles = StyleSheet.create({
  row: {
    ...readingColumn,
    minHeight: 54,
    justifyContent: 'center',
    paddingVertical: SpacingScale.sm,
    borderBottomWidth: 1,
    borderColor: blue._15,
  },
  pressed: { backgroundColor: blue._5 },
});
