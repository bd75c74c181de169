import { StyleSheet, View } from 'react-native';

import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';

import { Age } from '../parts/Age';
import { GroupMemberAvatar } from '../parts/GroupMemberAvatar';
import { MentionText } from '../parts/MentionText';
import { PostMenuButton } from '../parts/PostMenuButton';
import type { GroupComment } from '../post';

/** What a member wrote to a post. */
export function GroupPostComment({ comment }: { comment: GroupComment }) {
  return (
    <View testID="groupPostComment" style={styles.row}>
      <GroupMemberAvatar member={comment.member} />
      <View style={styles.bubble}>
        <View style={styles.top}>
          <View style={styles.author}>
            <BodyBold numberOfLines={1}>{comment.member.firstName}</BodyBold>
            <Age date={comment.date} />
          </View>
          <PostMenuButton post={comment} />
        </View>
        {comment.text ? <MentionText text={comment.text} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SpacingScale.sm, marginTop: SpacingScale.sm2, paddingHorizontal: SpacingScale.md },
  bubble: {
    flex: 1,
    paddingLeft: SpacingScale.sm2,
    paddingRight: SpacingScale.xsm,
    paddingBottom: SpacingScale.sm2,
    borderWidth: 2,
    borderColor: blue._20,
    borderRadius: 12,
    backgroundColor: blue._10,
  },
  top: { flexDirection: 'row', alignItems: 'center' },
  author: { flex: 1, paddingTop: SpacingScale.sm },
});
