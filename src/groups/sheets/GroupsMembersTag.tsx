import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { TopScreens } from '@/core/navigation/routes';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { TextButton } from '@/design-system/buttons/TextButton';
import { BaseCheckBox } from '@/design-system/choices/BaseCheckBox';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H4 } from '@/design-system/typography/H4';

import type { GroupMember } from '../group';
import { mentionAtEnd } from '../mentions';
import { GroupMemberAvatar } from '../parts/GroupMemberAvatar';
import { usePatientScroll } from '../usePatientScroll';

/** Lets the patient tick the members whom they want to name. */
export default function GroupsMembersTag({ route }: StaticScreenProps<TopScreens['GroupsMembersTag']>) {
  const { members, postStatus, setText } = route.params;
  const [marked, setMarked] = useState<readonly GroupMember[]>([]);
  const close = usePopOwnRoute();
  const { paddingBottom } = useScreenPadding();
  const { around, onScroll } = usePatientScroll({ onEnd: () => analytics.track(AnalyticEvents.GROUPS.MEMBERS_LIST_SCROLLED) });
  useEffect(() => analytics.track('GroupsMemberList'), []);

  const toggle = (member: GroupMember) =>
    setMarked(marked.includes(member) ? marked.filter(other => other !== member) : [...marked, member]);

  function save() {
    setText(
      mentionAtEnd(
        postStatus,
        members.filter(member => marked.includes(member)),
      ),
    );
    close();
  }

  return (
    <BottomSheet label="TRANSLATION.GROUP_MENTION.TAG_MEMBER" height={0.9} onClose={close}>
      <View style={styles.header}>
        <H4 aria-level={2} translate="TRANSLATION.GROUP_MENTION.TAG_MEMBER" style={styles.fill} />
        <TextButton translate="TRANSLATION.GROUP_MENTION.SAVE" onPress={save} />
      </View>
      <View {...around} style={styles.fill}>
        <ScrollView onScroll={onScroll} scrollEventThrottle={100} contentContainerStyle={{ paddingBottom }}>
          {members.map((member, index) => (
            <KeyboardDismissingPressable
              key={member.userId ?? index}
              role="checkbox"
              aria-checked={marked.includes(member)}
              onPress={() => toggle(member)}
              style={styles.member}
            >
              <GroupMemberAvatar member={member} />
              <Body style={styles.fill}>{member.firstName}</Body>
              <BaseCheckBox appearance="small" checked={marked.includes(member)} />
            </KeyboardDismissingPressable>
          ))}
        </ScrollView>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.md,
    minHeight: 50,
    paddingHorizontal: SpacingScale.lg,
  },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    paddingVertical: SpacingScale.sm2,
    paddingHorizontal: SpacingScale.lg,
  },
});
