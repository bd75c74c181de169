import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { getEnabledOptions } from '@/core/health-questions/jointOptions';
import { go } from '@/core/navigation/go';
import type { TreatmentSwitchingJoints } from '@/core/treatment/availableJoints';
import { ForwardLabel } from '@/design-system/links/ForwardLabel';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { PressableCard } from './PressableCard';

/** The way into a treatment, with all joints that can be treated. */
export function TreatmentCard({ availableJoints }: { availableJoints: TreatmentSwitchingJoints }) {
  const navigation = useNavigation();
  const chooseJoint = () =>
    go(navigation, 'KvPremium', { screen: 'KvPremiumChooseTreatment', params: { availableJoints, isHeadsupActivity: false } });

  return (
    <PressableCard testID="treatmentCard" onPress={chooseJoint}>
      <View style={styles.joints}>
        {getEnabledOptions(availableJoints.available, availableJoints.previous).map(({ id, icon: JointPicture }) => (
          <View key={id} style={styles.joint}>
            <JointPicture />
          </View>
        ))}
      </View>
      <BaseText variant={TypographyType.H4} translate="TRANSLATION.TREATMENT_SWITCHING.EXPLORE.TREATMENT_CARD.TITLE" />
      <BodySmall translate="TRANSLATION.TREATMENT_SWITCHING.EXPLORE.TREATMENT_CARD.BODY" />
      <ForwardLabel translate="TRANSLATION.TREATMENT_SWITCHING.EXPLORE.START" />
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  joints: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: SpacingScale.sm2,
    minHeight: 96,
    marginBottom: SpacingScale.sm,
    padding: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: blue._15,
  },
  joint: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
});
