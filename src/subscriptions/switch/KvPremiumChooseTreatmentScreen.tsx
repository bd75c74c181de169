import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getEnabledOptions } from '@/core/health-questions/jointOptions';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { TreatmentSwitchingFaq } from '@/design-system/faq/TreatmentSwitchingFaq';
import { getNameAndIcon } from '@/design-system/joints/joints';
import { JointTile } from '@/design-system/joints/JointTile';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { Caption } from '@/design-system/typography/Caption';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';

import type { PremiumStack } from '../premium/premiumStack';
import { useTreatmentSwitch } from './useTreatmentSwitch';

/** Asks which joint to treat from now on: the present one, or another. */
export function KvPremiumChooseTreatmentScreen({ route }: NativeStackScreenProps<PremiumStack, 'KvPremiumChooseTreatment'>) {
  const { availableJoints, isHeadsupActivity } = route.params;
  const { available, current, previous } = availableJoints;
  const { keepCurrentTreatment, onTreatmentSelected } = useTreatmentSwitch();
  const translate = useTranslate();
  const [selected, setSelected] = useState(current.location);

  const currentJoint = getNameAndIcon(current.location);
  const others = getEnabledOptions(available, previous).filter(({ id }) => id !== current.location);

  function goOn() {
    if (selected === null) return undefined;
    if (selected === current.location && isHeadsupActivity) return keepCurrentTreatment();
    return onTreatmentSelected(selected, isHeadsupActivity);
  }

  const title = 'TRANSLATION.KV_PREMIUM.CHOOSE_TREATMENT.TITLE';
  return (
    <StickyFooterLayout
      testID="kvPremiumChooseTreatment"
      footer={
        <CTAButton
          translationKey="TRANSLATION.CTA_CONTINUE"
          disabled={selected === null}
          onPress={goOn}
          testID="move_to_next_screen"
          style={styles.button}
        />
      }
    >
      <View style={styles.page}>
        <H3 translate={title} />
        <Body translate="TRANSLATION.KV_PREMIUM.CHOOSE_TREATMENT.SUB_TITLE" />
        <View role="radiogroup" aria-label={translate(title)} style={styles.tiles}>
          {currentJoint && (
            <JointTile
              name={currentJoint.translationKey}
              icon={currentJoint.icon}
              caption={
                current.course_week !== null && (
                  <Caption translate="TRANSLATION.KV_PREMIUM.CHOOSE_TREATMENT.WEEK" translateParams={{ courseWeek: current.course_week }} />
                )
              }
              isSelected={selected === currentJoint.id}
              onPress={() => setSelected(currentJoint.id)}
              testID="keep_current_treatment"
            />
          )}
          {others.map(({ id, translationKey, icon }) => (
            <JointTile
              key={id}
              name={translationKey}
              icon={icon}
              isSelected={selected === id}
              onPress={() => setSelected(id)}
              testID={`treatmentCardButton-${id}`}
            />
          ))}
        </View>
        <TreatmentSwitchingFaq />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.md },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SpacingScale.sm2 },
  button: { alignSelf: 'center' },
});
