import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useQueryClient } from '@tanstack/react-query';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import profilePicture from '@/assets/images/groups/profile-picture.svg';
import { push } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { trace } from '@/core/telemetry/trace';
import { timeout } from '@/core/timeout';
import { useUser } from '@/core/user/useUser';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { WhileShown } from '@/design-system/layout/WhileShown';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { HoldableScroll } from '@/platform/heldScroll';

import type { Group } from '../group';
import { getGroupDates } from '../groupDates';
import { feedKey } from '../keys';
import { isGroupPost } from '../post';
import { useGroups } from '../queries';
import { useGroup } from '../useGroup';
import { useGroupFeed } from '../useGroupFeed';
import { usePatientScroll } from '../usePatientScroll';
import { allRead, type FeedItem, type GroupFeed } from './feed';
import { GroupGoal } from './GroupGoal';
import { GroupMembers } from './GroupMembers';
import { GroupPostCard } from './GroupPostCard';
import { GroupsFeedActionsBox } from './GroupsFeedActionsBox';
import { GroupsFeedHeader } from './GroupsFeedHeader';
import { NewPostsButton } from './NewPostsButton';
import { PresentationPromptCard } from './PresentationPromptCard';
import { PromptCard } from './PromptCard';
import { useGuideOnce } from './useGuideOnce';
import { useScrollToPost } from './useScrollToPost';
import { useSeenPosts, viewabilityConfig } from './useSeenPosts';

const none: readonly FeedItem[] = [];

/** The running group: how it is doing, and what its members write. */
export function GroupsMainFeedScreen() {
  const client = useQueryClient();
  const { id: patientId } = useUser();
  const { data: group, dataUpdatedAt } = useGroup();
  const feed = useGroupFeed();
  const { wanted, setWanted } = useGroups();
  const wantedPostId = wanted?.commentId ? undefined : wanted?.postId;
  const all = feed.data?.feedItems ?? none;
  const lastReadIndex = feed.data?.lastReadIndex ?? 0;
  const holdsBack = lastReadIndex > 0 && wantedPostId === undefined; // the post that the patient comes for may be a new one
  const items = useMemo(() => (holdsBack ? all.filter(({ unread }) => !unread) : all), [all, holdsBack]);

  const markAllAsRead = () => client.setQueriesData<GroupFeed>({ queryKey: feedKey(patientId) }, held => held && allRead(held.feedItems));
  const { list, listProps } = useScrollToPost({
    items,
    itemId: wantedPostId,
    onDone() {
      trace('push', 'not showing new messages because of push', 'debug', { scrollToPost: wantedPostId });
      markAllAsRead();
      setWanted(undefined);
    },
  });
  const seenPosts = useSeenPosts();
  const scrolling = usePatientScroll({ onBegin: seenPosts.begin, onEnd: () => analytics.track(AnalyticEvents.GROUPS.FEED_SCROLLED) });
  useGuideOnce();

  if (!group) return null;

  async function showNewPosts() {
    analytics.track(AnalyticEvents.GROUPS.NEW_POSTS_PRESSED);
    markAllAsRead();
    await timeout(0); // until the list has drawn them
    await list.current?.scrollToIndex({ index: lastReadIndex - 1, viewPosition: 1, animated: true });
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <TransparentStatusBar />
      <View {...scrolling.around} style={styles.list}>
        <WhileShown>
          <HoldableScroll>
            <FlashList
              {...listProps}
              testID="groupFeed"
              data={items}
              keyExtractor={item => String(item.id)}
              getItemType={item => item.type}
              extraData={group.members}
              renderItem={({ item }) =>
                isGroupPost(item) ? <GroupPostCard key={item.id} post={item} members={group.members} /> : <PresentationPromptCard />
              }
              ListHeaderComponent={<Top group={group} now={dataUpdatedAt} />}
              ListEmptyComponent={
                feed.isError ? (
                  <LoadFailed onRetry={feed.refetch} />
                ) : feed.isPending ? (
                  <ActivityIndicator size="large" style={styles.wait} />
                ) : null
              }
              maintainVisibleContentPosition={movesFreely}
              viewabilityConfig={viewabilityConfig}
              onViewableItemsChanged={seenPosts.onViewableItemsChanged}
              onScroll={scrolling.onScroll}
              contentContainerStyle={styles.content}
            />
          </HoldableScroll>
        </WhileShown>
      </View>
      <NewPostsButton isVisible={holdsBack} onPress={showNewPosts} />
    </SafeAreaView>
  );
}

/** Off: else the patient's own new post would be added out of sight, above what the list shows. */
const movesFreely = { disabled: true };

/** What stands above the posts. */
function Top({ group, now }: { group: Group; now: number }) {
  const navigation = useNavigation();
  const { me, members } = group;
  const dates = getGroupDates(group, now);
  return (
    <>
      <GroupsFeedHeader groupDates={dates} />
      <GroupMembers members={members} />
      <GroupGoal group={group} daysLeft={dates?.remaining.daysLeft} />
      <GroupsFeedActionsBox me={me} />
      {me && !me.avatars.small && (
        <PromptCard
          title="TRANSLATION.GROUP_UPLOAD_PICTURE.HEADER"
          body="TRANSLATION.GROUP_UPLOAD_PICTURE.BODY"
          button="TRANSLATION.GROUP_UPLOAD_PICTURE.CTA"
          picture={profilePicture}
          onPress={() => push(navigation, 'GroupUploadProfilePictureMenu')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  list: { flex: 1 },
  content: { ...readingColumn, paddingBottom: SpacingScale.xl },
  wait: { marginTop: SpacingScale.xl },
});
