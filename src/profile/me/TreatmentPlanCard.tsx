import { StyleSheet, View } from 'react-native';

import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { textLine } from '@/design-system/content/Skeleton';
import { getNameAndIcon } from '@/design-system/joints/joints';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { Overline } from '@/design-system/typography/Overline';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { TSSkipHealthQuestionnaire } from '@/developer/routes';
import { useTranslate } from '@/localisation/useTranslate';
import { setting } from '@/platform/settings';

import { useAvailableJoints } from '../useAvailableJoints';
import { FigureRow } from './FigureRow';
import { ProgressCard } from './ProgressCard';
import { cardState } from './cardState';

/** The joint that is treated, those that have been, and the way to another. */
export function TreatmentPlanCard({ onChange }: { onChange: () => Promise<void> }) {
  const translate = useTranslate();
  const joints = useAvailableJoints();
  useRefetchOnFocus(joints);

  const current = getNameAndIcon(joints.data?.current.location);
  const previous = joints.data?.previous ?? [];

  return (
    <ProgressCard
      {...cardState(joints)}
      title={translate('TRANSLATION.PROFILE.ME.CARE_LOOP.CARD_TITLE')}
      color={blue._80}
      placeholder={[textLine, { height: 64 }, { height: 42 }, { height: 48 }]}
    >
      <FigureRow backgroundColor={blue._10}>
        <View style={styles.joint}>
          {current && <current.icon />}
          {current && <BodyBold translate={current.translationKey} />}
        </View>
        <Overline translate="TRANSLATION.PROFILE.ME.CARE_LOOP.STATUS_ACTIVE" color={blue._100} />
      </FigureRow>
      {previous.length > 0 && (
        <>
          <Subtitle translate="TRANSLATION.PROFILE.ME.CARE_LOOP.PREVIOUS" />
          <View style={styles.previous}>
            {previous.map(({ location }, index) => {
              const joint = getNameAndIcon(location);
              return (
                joint && (
                  <View key={index} accessible role="img" aria-label={translate(joint.translationKey)}>
                    <joint.icon />
                  </View>
                )
              );
            })}
          </View>
        </>
      )}
      <SelectButton multiline translate="TRANSLATION.PROFILE.ME.CARE_LOOP.CHANGE" onPress={onChange} style={styles.change} />
      {setting('DEBUG_INFO') && <TSSkipHealthQuestionnaire />}
    </ProgressCard>
  );
}

const styles = StyleSheet.create({
  joint: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
  previous: { flexDirection: 'row', flexWrap: 'wrap', gap: SpacingScale.sm, marginBottom: SpacingScale.sm },
  change: { width: '90%' },
});
