import { useNavigation } from '@react-navigation/native';
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

import type { GroupMemberWithProgress } from '../group';
import type { GroupsNavigation } from '../groupsStack';
import { GroupPostAttachment } from '../parts/GroupPostAttachment';
import { GroupPostHeader } from '../parts/GroupPostHeader';
import { GroupPostSeen } from '../parts/GroupPostSeen';
import type { GroupPost } from '../post';
import { GroupPostLikeComment } from '../reactions/GroupPostLikeComment';
import { card } from './feedStyles';

interface GroupPostCardProps {
  post: GroupPost;
  members: readonly GroupMemberWithProgress[];
}

/** Milliseconds until a touched card lights up, so that it does not flash whenever the patient scrolls. */
const patience = 100;

/** A post in the feed. A press opens its comments; the button for them does so ready to write. */
export const GroupPostCard = memo(function GroupPostCard({ post, members }: GroupPostCardProps) {
  const navigation = useNavigation<GroupsNavigation>();
  const [isPressed, setPressed] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const openComments = (focusInput: boolean) => navigation.push('GroupsPostComments', { postId: post.id, focusInput });
  function release() {
    clearTimeout(timer.current);
    setPressed(false);
  }

  return (
    <View testID="groupPost" style={[card, styles.card]}>
      <KeyboardDismissingPressable
        role="none"
        accessible={false}
        tabIndex={-1}
        onPress={() => openComments(false)}
        onPressIn={() => {
          timer.current = setTimeout(() => setPressed(true), patience);
        }}
        onPressOut={release}
      >
        <GroupPostHeader post={post} />
        {post.attachments.length > 0 && <GroupPostAttachment attachments={post.attachments} />}
        <GroupPostSeen post={post} members={members} />
      </KeyboardDismissingPressable>
      <GroupPostLikeComment post={post} openComments={() => openComments(true)} />
      {isPressed && <View style={styles.lit} />}
    </View>
  );
});

const styles = StyleSheet.create({
  // The buttons bring their own room.
  card: { paddingBottom: SpacingScale.xsm },
  lit: { ...StyleSheet.absoluteFill, borderRadius: SpacingScale.sm2, backgroundColor: dark_blue._100, opacity: 0.1, pointerEvents: 'none' },
});
