import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useWhileOpen } from '@/core/useWhileOpen';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { KeyboardAvoidingView } from '@/design-system/layout/KeyboardAvoidingView';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

import { useFeedActions } from '../feed/useFeedActions';
import type { GroupsStack } from '../groupsStack';
import { GroupPostAttachment } from '../parts/GroupPostAttachment';
import { GroupPostHeader } from '../parts/GroupPostHeader';
import { GroupPostSeen } from '../parts/GroupPostSeen';
import { useGroups } from '../queries';
import { GroupPostLikeComment } from '../reactions/GroupPostLikeComment';
import { useGroup } from '../useGroup';
import { CommentInput } from './CommentInput';
import { CommentList } from './CommentList';
import { useComments } from './useComments';
import { useGroupPost } from './useGroupPost';

/** A post with what the members wrote to it, and the field to write more. */
export function GroupsPostCommentsScreen({ navigation, route }: NativeStackScreenProps<GroupsStack, 'GroupsPostComments'>) {
  const { postId, focusInput = false } = route.params;
  const { wanted, setWanted } = useGroups();
  const { top } = useSafeAreaInsets();
  const { data: group } = useGroup();
  const post = useGroupPost(postId);
  const comments = useComments(postId);
  const { createComment } = useFeedActions();
  const input = useRef<TextInput>(null);
  const whileOpen = useWhileOpen();

  /** The feed may have been read before the post was written. Without the post there is nothing to show. */
  const lookAgain = useEffectEvent(async () => {
    const latest = await whileOpen(post.refetch());
    if (latest?.isSuccess && !latest.data) navigation.popTo('GroupsMainFeed');
  });
  const isMissing = post.isSuccess && !post.data;
  useEffect(() => {
    if (isMissing) void lookAgain();
  }, [isMissing, postId]);

  function content() {
    if (!group) return null;
    if (post.isError && !post.data) return <LoadFailed onRetry={post.refetch} />;
    if (!post.data) return <ActivityIndicator size="large" style={styles.wait} />;
    const { id, postType, attachments } = post.data;

    async function send(text: string) {
      analytics.track(AnalyticEvents.GROUPS.COMMENT_CREATED, { label: postType });
      await createComment(id, text);
      void showNewest();
    }
    async function showNewest() {
      const latest = await whileOpen(comments.refetch({ cancelRefetch: false }));
      const newest = latest?.data?.[0];
      if (newest) setWanted({ postId, commentId: newest.id });
    }

    return (
      <>
        <CommentList comments={comments.data ?? []} commentId={wanted?.commentId} onShown={() => setWanted(undefined)}>
          <View style={styles.post}>
            <GroupPostHeader post={post.data} onDelete={navigation.goBack} />
            {attachments.length > 0 && <GroupPostAttachment attachments={attachments} />}
            <GroupPostSeen post={post.data} members={group.members} />
            <GroupPostLikeComment post={post.data} openComments={() => input.current?.focus()} />
          </View>
          {comments.isPending && <ActivityIndicator style={styles.wait} />}
          {comments.isLoadingError && <LoadFailed onRetry={comments.refetch} />}
        </CommentList>
        <CommentInput key={id} postId={id} members={group.members} input={input} autoFocus={focusInput} onSend={send} />
      </>
    );
  }

  return (
    <KeyboardAvoidingView style={styles.page}>
      <TransparentStatusBar />
      <NavigationBar
        translateTitle="TRANSLATION.GROUP_POST.COMMENT"
        leftButton={{ icon: 'back', onPress: navigation.goBack }}
        style={{ paddingTop: top }}
      />
      {content()}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  post: { paddingHorizontal: SpacingScale.md, borderBottomWidth: 1, borderColor: dark_blue._20 },
  wait: { marginTop: SpacingScale.xl },
});
