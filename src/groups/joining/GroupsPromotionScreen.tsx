import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import picture from '@/assets/images/groups/promotion.svg';
import { push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import { useBeginTreatment } from '@/core/treatment/useBeginTreatment';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { CheckmarkBulletList } from '@/design-system/content/CheckmarkBulletList';
import { GroupsLockedDialog } from '@/design-system/dialogs/GroupsLockedDialog';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

import type { GroupsNavigation } from '../groupsStack';
import { useGroups, useGroupStats } from '../queries';
import { useMembership } from '../useMembership';

/** What a group is good for, and the way into one. */
export function GroupsPromotionScreen() {
  const navigation = useNavigation<GroupsNavigation>();
  const { escalateError } = useApi();
  const { state, canJoinGroups } = useGroups();
  const { isTermsAccepted, joinGroup } = useMembership();
  const { data: stats } = useGroupStats();
  const beginTreatment = useBeginTreatment();
  const isExploring = state === 'explore';

  async function join() {
    if (isExploring) return beginTreatment();
    if (!canJoinGroups) return push(navigation, 'GenericDialog', { component: GroupsLockedDialog });
    if (!isTermsAccepted) return navigation.push('GroupsGuidelines');
    return joinGroup().catch(escalateError);
  }

  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <TransparentStatusBar />
      <ScrollView contentContainerStyle={styles.content}>
        <WidePicture source={picture} />
        <View style={styles.texts}>
          <H2 aria-level={1} translate="TRANSLATION.GROUP_PROMOTION.HEADER" />
          <CheckmarkBulletList
            bullets={['TRANSLATION.GROUP_PROMOTION.USP1', 'TRANSLATION.GROUP_PROMOTION.USP2', 'TRANSLATION.GROUP_PROMOTION.USP3']}
          />
          <CTAButton
            translationKey={isExploring ? 'TRANSLATION.GROUP_PROMOTION.EXPLORE.CTA' : 'TRANSLATION.GROUP_PROMOTION.PRIMARY'}
            onPress={join}
          />
          {stats && <Body translate="TRANSLATION.GROUP_ACTIVITIES.STATISTICS" translateParams={stats} style={styles.stats} />}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  content: { flexGrow: 1, backgroundColor: Colors.white },
  texts: { ...readingColumn, gap: SpacingScale.lg, padding: SpacingScale.lg },
  stats: { textAlign: 'center' },
});
