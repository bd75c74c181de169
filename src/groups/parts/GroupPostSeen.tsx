import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { push } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { useTranslate } from '@/localisation/useTranslate';

import type { GroupMemberWithProgress } from '../group';
import type { GroupPost } from '../post';
import { GroupMemberAvatar } from './GroupMemberAvatar';

interface GroupPostSeenProps {
  post: GroupPost;
  /** Of the group: who has left it is not shown. */
  members: readonly GroupMemberWithProgress[];
}

/** Who has seen a post. */
export function GroupPostSeen({ post: { views }, members }: GroupPostSeenProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  if (!views?.length) return null;

  const seenBy = members.filter(({ userId }) => views.some(({ member }) => member.id === userId));
  const title = translate('TRANSLATION.GROUP_POST.ALL_VIEWS', { count: seenBy.length });

  function showAll() {
    analytics.track(AnalyticEvents.GROUPS.GROUPS_SEEN_PRESSED);
    push(navigation, 'GroupMembersVerticalList', { title, members: seenBy });
  }
  return (
    <KeyboardDismissingPressable aria-label={title} disabled={seenBy.length === 0} onPress={showAll} style={styles.row}>
      <Caption translate="TRANSLATION.GROUP_POST.VIEWS" />
      <View style={styles.members}>
        {seenBy.slice(0, 3).map((member, index) => (
          <GroupMemberAvatar
            key={member.userId}
            member={member}
            size="small"
            style={[styles.member, index > 0 && styles.next, { zIndex: -index }]}
          />
        ))}
      </View>
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: SpacingScale.xsm, minHeight: 44 },
  members: { flexDirection: 'row', zIndex: 0 },
  member: { borderWidth: 0 },
  next: { marginLeft: -6 },
});
