import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useMemo, useState, type Ref } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';

import type { Insurer } from '@/core/insurance/insurers';
import { useApi } from '@/core/server/useApi';
import { TextButton } from '@/design-system/buttons/TextButton';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { WhileShown } from '@/design-system/layout/WhileShown';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

import { InsurerRow } from './InsurerRow';
import { useInsurers } from './useInsurers';

interface InsurerSearchProps {
  onSelect: (insurer: Insurer) => void;
  onCancel: () => void;
  /** The field that is typed into. */
  searchInput?: Ref<TextInput>;
}

/** The whole list of insurers, to be found by any part of their names. */
export function InsurerSearch({ onSelect, onCancel, searchInput }: InsurerSearchProps) {
  const { escalateError } = useApi();
  const { data, error, isPending } = useInsurers();
  const [text, setText] = useState('');

  // Lists may hold thousands: their names are prepared once, not with each letter.
  const insurers = useMemo(() => data?.map(insurer => ({ insurer, name: insurer.name.toLocaleLowerCase() })) ?? [], [data]);
  const found = useMemo(() => {
    const searched = text.toLocaleLowerCase();
    return insurers.filter(({ name }) => name.includes(searched)).map(({ insurer }) => insurer);
  }, [insurers, text]);

  const tell = useEffectEvent((failure: Error) => {
    Keyboard.dismiss();
    escalateError(failure, data && null);
  });
  useEffect(() => {
    if (error) tell(error);
  }, [error]);

  return (
    <View style={styles.fill}>
      <View style={styles.bar}>
        <View style={styles.fill}>
          <SearchInput ref={searchInput} translatePlaceholder="TRANSLATION.SEARCH" value={text} onChangeText={setText} textAlign="left" />
        </View>
        <TextButton translate="TRANSLATION.CANCEL" uppercase={false} onPress={onCancel} />
      </View>
      {isPending ? (
        <ActivityIndicator size="large" />
      ) : (
        <WhileShown>
          <FlashList
            testID="insurers"
            data={found}
            renderItem={({ item }) => (
              <View style={readingColumn}>
                <InsurerRow insurer={item} onPress={onSelect} />
              </View>
            )}
            keyExtractor={({ id }) => String(id)}
            keyboardShouldPersistTaps="handled"
          />
        </WhileShown>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    ...readingColumn,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.md,
    padding: SpacingScale.md,
  },
});
