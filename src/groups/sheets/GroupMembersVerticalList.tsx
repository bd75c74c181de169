import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { TopScreens } from '@/core/navigation/routes';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H4 } from '@/design-system/typography/H4';
import { Overline } from '@/design-system/typography/Overline';

import { usePatientScroll } from '../usePatientScroll';
import { GroupMemberProgress } from './GroupMemberProgress';

/** The members of the group, or those who have seen a post, and how far each has come today. */
export default function GroupMembersVerticalList({ route }: StaticScreenProps<TopScreens['GroupMembersVerticalList']>) {
  const { title, members } = route.params;
  const close = usePopOwnRoute();
  const { paddingBottom } = useScreenPadding();
  const { around, onScroll } = usePatientScroll({ onEnd: () => analytics.track(AnalyticEvents.GROUPS.MEMBERS_LIST_SCROLLED) });
  useEffect(() => analytics.track('GroupsMemberList'), []);

  return (
    <BottomSheet label="TRANSLATION.GROUP_TRACKER.HEADER" height={0.5} raisedHeight={0.9} onClose={close}>
      {title && (
        <H4 aria-level={2} color={blue._100} style={styles.title}>
          {title}
        </H4>
      )}
      <View {...around} style={styles.list}>
        {/* A stop of its own: nothing in it can be pressed, and the keyboard has to reach it to scroll. */}
        <ScrollView tabIndex={0} onScroll={onScroll} scrollEventThrottle={100} contentContainerStyle={{ paddingBottom }}>
          {members.map((member, index) => (
            <View key={member.userId ?? index} style={styles.member}>
              <GroupMemberProgress member={member} />
              <Overline style={styles.name}>{member.firstName}</Overline>
            </View>
          ))}
        </ScrollView>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: SpacingScale.lg, paddingBottom: SpacingScale.sm },
  list: { flex: 1 },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    paddingVertical: SpacingScale.sm2,
    paddingHorizontal: SpacingScale.lg,
  },
  name: { flex: 1 },
});
