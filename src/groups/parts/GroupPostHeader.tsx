import { StyleSheet, View } from 'react-native';

import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { useDates } from '@/localisation/useDates';

import { notInFuture } from '../groupDates';
import type { GroupPost } from '../post';
import { GroupMemberAvatar } from './GroupMemberAvatar';
import { MentionText } from './MentionText';
import { PostMenuButton } from './PostMenuButton';

interface GroupPostHeaderProps {
  post: GroupPost;
  /** Called when the patient has decided to delete it. */
  onDelete?: () => void;
}

/** Who wrote a post, when, and what. */
export function GroupPostHeader({ post, onDelete }: GroupPostHeaderProps) {
  const { timeFromNow } = useDates();
  return (
    <View>
      <View style={styles.row}>
        <GroupMemberAvatar member={post.member} />
        <View style={styles.author}>
          <BodyBold numberOfLines={1}>{post.member.firstName}</BodyBold>
          <BodySmall color={Colors.tipColor}>{timeFromNow(notInFuture(post.date))}</BodySmall>
        </View>
        <PostMenuButton post={post} onDelete={onDelete} />
      </View>
      {post.text ? <MentionText text={post.text} style={styles.text} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm2 },
  author: { flex: 1 },
  text: { marginTop: SpacingScale.sm },
});
