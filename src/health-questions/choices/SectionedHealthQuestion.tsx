import { StyleSheet, View } from 'react-native';

import type { SectionedHealthQuestionData } from '@/core/health-questions/questions';
import { TreatmentSwitchingFaq } from '@/design-system/faq/TreatmentSwitchingFaq';
import { JointTile } from '@/design-system/joints/JointTile';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { useTranslate } from '@/localisation/useTranslate';

import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useSinglePick } from './useSinglePick';

interface SectionedHealthQuestionProps extends QuestionViewProps<SectionedHealthQuestionData> {
  /** Called when the answers at the end of the page are opened or closed. */
  onFaqExpanded: () => void;
}

/** Where it hurts: the first question of every intake. */
export function SectionedHealthQuestion({ data, onNext, onFaqExpanded }: SectionedHealthQuestionProps) {
  const translate = useTranslate();
  const [isPicked, pick] = useSinglePick(data.tag, onNext);
  const tile = (id: string) => ({ disabled: isPicked, onPress: () => pick(id), testID: `healthQuestionOptionButton-${id}` });

  return (
    <>
      <QuestionTitle title={data.title} />
      <View role="radiogroup" aria-label={data.title(translate)} style={styles.tiles}>
        {data.firstOptions().map(({ id, translationKey, icon, course_week }) => (
          <JointTile
            key={id}
            name={translationKey}
            icon={icon}
            caption={
              course_week !== null && (
                <Caption
                  translate="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.PREVIOUS"
                  translateParams={{ courseweek: course_week }}
                />
              )
            }
            {...tile(id)}
          />
        ))}
        {data.secondOptions().map(({ id, translationKey }) => (
          <JointTile key={id} name={translationKey} {...tile(id)} />
        ))}
      </View>
      {data.faq && <TreatmentSwitchingFaq onChange={onFaqExpanded} />}
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SpacingScale.sm2 },
});
