import { StyleSheet, View } from 'react-native';

import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';

import type { GroupPost } from '../post';
import { Age } from './Age';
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
  return (
    <View>
      <View style={styles.row}>
        <GroupMemberAvatar member={post.member} />
        <View style={styles.author}>
          <BodyBold numberOfLines={1}>{post.member.firstName}</BodyBold>
          <Age date={post.date} />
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
