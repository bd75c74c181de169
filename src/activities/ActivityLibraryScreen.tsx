import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Activity, ExerciseActivity, TextLessonActivity } from '@/core/activities/activity';
import { useActivityActions } from '@/core/activities/activityActions';
import { useIsOffline } from '@/core/device/useIsOffline';
import type { TopRoutes } from '@/core/navigation/routes';
import { useAppConfig } from '@/core/root/contexts';
import { getActivityTitle } from '@/design-system/activity-headers/activityTitle';
import { GenericOfflineMessage } from '@/design-system/content/GenericOfflineMessage';
import { LoadingView } from '@/design-system/content/LoadingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { useResultsFromTop } from '@/design-system/layout/useResultsFromTop';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { WhileShown } from '@/design-system/layout/WhileShown';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H5 } from '@/design-system/typography/H5';
import { useTranslate } from '@/localisation/useTranslate';

import { ActivityItem } from './cards/ActivityItem';
import { ActivityLibraryHeader } from './library/ActivityLibraryHeader';
import type { LibraryTab } from './library/LibraryTabs';
import { useActivityLibrary } from './queries';

type LibraryActivity = ExerciseActivity | TextLessonActivity;

const nothingFound = {
  exercise: 'TRANSLATION.PROFILE.ME.ACTIVITY_LIBRARY.SEARCH_NO_RESULT.EXERCISES',
  text_lesson: 'TRANSLATION.PROFILE.ME.ACTIVITY_LIBRARY.SEARCH_NO_RESULT.LESSONS',
} as const;

const tabOf = (activity?: Activity): LibraryTab => (activity?.type === 'text_lesson' ? 'text_lesson' : 'exercise');

/** The entries whose title holds the searched words; exercises by title, lessons in the plan's order. */
function useFound(activities: readonly LibraryActivity[], tab: LibraryTab, searchQuery: string): readonly LibraryActivity[] {
  const translate = useTranslate();
  const { locale } = useAppConfig();
  const query = searchQuery.toLowerCase();
  const found = activities
    .map(activity => ({ activity, title: getActivityTitle(translate, activity) }))
    .filter(({ title }) => title.toLowerCase().includes(query));
  if (tab === 'exercise') {
    const { compare } = new Intl.Collator(locale);
    found.sort((a, b) => compare(a.title, b.title));
  }
  return found.map(({ activity }) => activity);
}

/** All exercises and lessons so far, to look up and do again. Opened with an activity, it opens that at once. */
export default function ActivityLibraryScreen({ route }: NativeStackScreenProps<TopRoutes, 'ActivityLibrary'>) {
  const activityToOpen = route.params?.activityToOpen;
  const { onPressActivityItem, openActivity } = useActivityActions();
  const isOffline = useIsOffline();
  const { paddingBottom } = useScreenPadding();
  const { data, isFetching, isError, refetch } = useActivityLibrary();
  const [chosen, setChosen] = useState<{ tab: LibraryTab; since?: Activity }>();
  const [searchQuery, setSearchQuery] = useState('');
  // An activity that the library opens brings its own tab to the front.
  const tab = chosen && chosen.since === activityToOpen ? chosen.tab : tabOf(activityToOpen);
  const found = useFound((tab === 'exercise' ? data?.exercises : data?.lessons) ?? [], tab, searchQuery);

  const openAtOnce = useEffectEvent((activity: Activity) => openActivity(activity, { libraryItem: true }));
  useEffect(() => {
    if (activityToOpen) openAtOnce(activityToOpen);
  }, [activityToOpen]);

  const results = useResultsFromTop<LibraryActivity>(searchQuery);
  const isLoading = isFetching && !data;

  function content() {
    if (isError && !data) return <LoadFailed onRetry={refetch} />;
    if (found.length > 0) {
      return (
        <WhileShown key={tab}>
          <FlashList
            {...results}
            testID="activityLibraryList"
            data={found}
            renderItem={({ item }) => (
              <View style={readingColumn}>
                <ActivityItem activity={item} onPress={onPressActivityItem} libraryItem />
              </View>
            )}
            keyExtractor={({ type, id }) => `${type}_${id}`}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.list, { paddingBottom }]}
          />
        </WhileShown>
      );
    }
    const isEmpty = data?.exercises.length === 0 && data.lessons.length === 0;
    return (
      <H5
        translate={isEmpty ? 'TRANSLATION.PROFILE.ME.ACTIVITY_LIBRARY.EMPTY_LIBRARY' : nothingFound[tab]}
        color={Colors.secondary}
        aria-live="polite"
        style={styles.nothing}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <ActivityLibraryHeader
        searchQuery={searchQuery}
        onSearch={setSearchQuery}
        selected={tab}
        onSelect={picked => setChosen({ tab: picked, since: activityToOpen })}
      />
      {isOffline && !isLoading ? <GenericOfflineMessage /> : <LoadingView loading={isLoading}>{!isLoading && content()}</LoadingView>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: blue._15 },
  list: { paddingTop: SpacingScale.md },
  nothing: { margin: SpacingScale.xl, textAlign: 'center' },
});
