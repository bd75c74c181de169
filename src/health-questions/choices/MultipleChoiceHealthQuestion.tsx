import { StyleSheet, View } from 'react-native';

import type { MultipleChoiceHealthQuestionData } from '@/core/health-questions/questions';
import { AlertBox } from '@/design-system/forms/AlertBox';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { useTranslate } from '@/localisation/useTranslate';

import { QuestionNote } from '../parts/QuestionNote';
import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useEntry } from '../parts/useEntry';
import { AnswerButton } from './AnswerButton';
import { useSinglePick } from './useSinglePick';

/** One answer out of a few, by one press. */
export function MultipleChoiceHealthQuestion({ data, onNext }: QuestionViewProps<MultipleChoiceHealthQuestionData>) {
  const translate = useTranslate();
  const [isPicked, pick] = useSinglePick(data.tag, onNext);
  const [chosen, setChosen] = useEntry<string | undefined>(data.tag, undefined);

  function choose(id: string) {
    setChosen(id);
    pick(id);
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <View role="radiogroup" aria-label={data.title(translate)} style={styles.options}>
        {data.options().map(option => (
          <AnswerButton key={option.id} option={option} chosen={chosen} disabled={isPicked} onPick={choose} />
        ))}
      </View>
      {data.subTitle && <QuestionNote text={data.subTitle} />}
      {data.alertMsg && (
        <View style={styles.bottom}>
          <AlertBox>
            <BodySmall>{data.alertMsg(translate)}</BodySmall>
          </AlertBox>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  options: { gap: SpacingScale.md },
  bottom: { flexGrow: 1, justifyContent: 'flex-end', marginHorizontal: -SpacingScale.md },
});
