import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { push } from '@/core/navigation/go';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors, dark_blue, yellow } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { widestPhone } from '@/design-system/tokens/widths';
import { Overline } from '@/design-system/typography/Overline';
import { useTranslate } from '@/localisation/useTranslate';

import type { GroupMemberWithProgress } from '../group';
import { GroupMemberProgress } from '../sheets/GroupMemberProgress';
import { card } from './feedStyles';

const avatar = 40;
const overlap = 12;

/** How many avatars find room beside the "more" picture. */
const roomFor = (windowWidth: number) => {
  const usable = (windowWidth || 320) - 2 * SpacingScale.sm;
  return Math.max(0, Math.trunc((usable - avatar - 2 * SpacingScale.md) / (avatar - overlap) - 2));
};

/** How far the members have come today, at a glance. */
export function GroupMembers({ members }: { members: GroupMemberWithProgress[] }) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { width } = useWindowDimensions();

  function showAllMembers() {
    analytics.track(AnalyticEvents.GROUPS.MEMBERS_LIST_EXPANDED);
    push(navigation, 'GroupMembersVerticalList', { members });
  }

  return (
    <KeyboardDismissingPressable aria-label={translate('TRANSLATION.GROUP_TRACKER.HEADER')} onPress={showAllMembers} style={card}>
      <Overline translate="TRANSLATION.GROUP_TRACKER.HEADER" />
      <View style={styles.row}>
        {members.slice(0, roomFor(Math.min(width, widestPhone))).map((member, index) => (
          <View key={member.userId ?? index} style={[index > 0 && styles.next, { zIndex: -index }]}>
            <GroupMemberProgress member={member} />
          </View>
        ))}
        <View style={styles.more}>
          <View style={styles.shade}>
            <Glyph name="ellipsis" solid color={Colors.white} />
          </View>
        </View>
      </View>
    </KeyboardDismissingPressable>
  );
}

const styles = StyleSheet.create({
  // `zIndex: 0` keeps the avatars, whose own is negative, in front of the card.
  row: { flexDirection: 'row', alignItems: 'center', marginTop: SpacingScale.sm2, zIndex: 0 },
  next: { marginLeft: -overlap },
  more: {
    width: avatar,
    height: avatar,
    marginLeft: 'auto',
    marginRight: SpacingScale.md,
    overflow: 'hidden',
    borderRadius: avatar / 2,
    borderWidth: 3,
    borderColor: dark_blue._20,
    backgroundColor: yellow._100,
  },
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: `${Colors.black}80` },
});
