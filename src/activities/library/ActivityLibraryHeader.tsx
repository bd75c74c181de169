import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue, Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Overline } from '@/design-system/typography/Overline';
import { useTranslate } from '@/localisation/useTranslate';

import { LibraryTabs, type LibraryTab } from './LibraryTabs';

interface ActivityLibraryHeaderProps {
  searchQuery: string;
  onSearch: (query: string) => void;
  selected: LibraryTab;
  onSelect: (tab: LibraryTab) => void;
}

const animateNext = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

/** The library's title, which makes way for the search, above its two tabs. */
export function ActivityLibraryHeader({ searchQuery, onSearch, selected, onSelect }: ActivityLibraryHeaderProps) {
  const translate = useTranslate();
  const { goBack } = useNavigation();
  const { top } = useSafeAreaInsets();
  const [isSearching, setSearching] = useState(false);

  function startSearch() {
    analytics.track(AnalyticEvents.ACTIVITY_LIBRARY.SEARCHED);
    animateNext();
    setSearching(true);
  }
  function endSearch() {
    animateNext();
    onSearch('');
    setSearching(false);
  }

  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <TransparentStatusBar />
      {isSearching ? (
        <View style={[styles.bar, readingColumn]}>
          <View style={styles.search}>
            <SearchInput
              testID="activityLibrarySearchInputField"
              placeholder={translate('TRANSLATION.SEARCH')}
              aria-label={translate('TRANSLATION.SEARCH')}
              value={searchQuery}
              onChangeText={onSearch}
              autoFocus
            />
          </View>
          <KeyboardDismissingPressable testID="activityLibraryExitSearch" onPress={endSearch} style={styles.cancel}>
            <Overline translate="TRANSLATION.CANCEL" color={blue._100} />
          </KeyboardDismissingPressable>
        </View>
      ) : (
        <View style={styles.bar}>
          <KeyboardDismissingPressable
            testID="activityLibrarySearchButton"
            aria-label={translate('TRANSLATION.SEARCH')}
            onPress={startSearch}
            style={styles.button}
          >
            <Glyph name="search" size={22} />
          </KeyboardDismissingPressable>
          <Overline
            role="heading"
            aria-level={1}
            translate="TRANSLATION.PROFILE.ME.ACTIVITY.ACTIVITIES_LIBRARY"
            allowFontScaling={false}
            style={styles.title}
          />
          <KeyboardDismissingPressable
            testID="activityLibraryCloseButton"
            aria-label={translate('TRANSLATION.CLOSE')}
            onPress={() => goBack()}
            style={styles.button}
          >
            <Glyph name="close" size={18} />
          </KeyboardDismissingPressable>
        </View>
      )}
      <LibraryTabs selected={selected} onSelect={onSelect} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: Colors.white, ...Shadows.titleBar },
  bar: { minHeight: 54, flexDirection: 'row', alignItems: 'center', paddingHorizontal: SpacingScale.sm },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, minWidth: 0, textAlign: 'center' }, // a long word breaks, or it would push the way out off a narrow screen
  search: { flex: 1, paddingVertical: SpacingScale.xsm, paddingLeft: SpacingScale.sm },
  cancel: { minHeight: 44, justifyContent: 'center', paddingHorizontal: SpacingScale.sm2 },
});
