import { ScrollView, StyleSheet, View } from 'react-native';

import picture from '@/assets/images/groups/waiting-room.svg';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H2 } from '@/design-system/typography/H2';

import { GroupMemberAvatar } from '../parts/GroupMemberAvatar';
import { useGroup } from '../useGroup';

/** A group starts with three. */
const places = [0, 1, 2];

/** Shows who is there already, until the group is large enough to start. */
export function GroupsWaitingRoomScreen() {
  const { data: group } = useGroup();
  if (!group) return null;

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <TransparentStatusBar />
      <ScrollView contentContainerStyle={styles.content}>
        <WidePicture source={picture} />
        <View style={styles.texts}>
          <H2 aria-level={1} translate="TRANSLATION.GROUP_WAITING.HEADER" style={styles.centred} />
          <Body translate="TRANSLATION.GROUP_WAITING.BODY" style={styles.centred} />
          <View style={styles.places}>
            {places.map(place => (
              <View key={place} style={styles.place}>
                <GroupMemberAvatar size="large" member={group.members[place]} />
                <BodyBold numberOfLines={1}>{group.members[place]?.firstName}</BodyBold>
              </View>
            ))}
          </View>
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { flexGrow: 1, backgroundColor: Colors.white },
  texts: { ...readingColumn, gap: SpacingScale.md, padding: SpacingScale.lg },
  centred: { textAlign: 'center' },
  places: { flexDirection: 'row', justifyContent: 'center', gap: SpacingScale.md, marginTop: SpacingScale.md },
  place: { alignItems: 'center', gap: SpacingScale.sm, width: 96 },
});
