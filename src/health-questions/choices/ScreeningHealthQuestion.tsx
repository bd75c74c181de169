import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { storeAnswer } from '@/core/health-questions/answers';
import { RedFlagHealthQuestionData, type NotChronicHealthQuestionData } from '@/core/health-questions/questions';
import { StandardRadioButton } from '@/design-system/choices/StandardRadioButton';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { useTranslate } from '@/localisation/useTranslate';

import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { useEntry } from '../parts/useEntry';
import { AnswerButton } from './AnswerButton';
import { useContinueSoon } from './useContinueSoon';

/** A question of which some answers end the intake. The patient may correct a slip before it goes on. */
export function ScreeningHealthQuestion({ data, onNext }: QuestionViewProps<RedFlagHealthQuestionData | NotChronicHealthQuestionData>) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const continueSoon = useContinueSoon(onNext);
  const [chosen, setChosen] = useEntry<string | undefined>(data.tag, undefined);
  const options = data.options();
  const hasButtons = data instanceof RedFlagHealthQuestionData && data.selectButtons;

  function pick(id: string) {
    if (!navigation.isFocused()) return;
    setChosen(id);
    storeAnswer(data.tag, id);
    continueSoon();
  }

  return (
    <>
      {data.subTitle && (
        <View style={styles.explanation}>
          <Subtitle>{data.subTitle(translate)}</Subtitle>
        </View>
      )}
      <QuestionTitle title={data.title} />
      <View role="radiogroup" aria-label={data.title(translate)} style={hasButtons && styles.buttons}>
        {options.map((option, index) =>
          hasButtons ? (
            <AnswerButton key={option.id} option={option} chosen={chosen} onPick={pick} />
          ) : (
            <StandardRadioButton
              key={option.id}
              index={index}
              label={option.translationKey}
              selected={option.id === chosen}
              onSelectedIndex={() => pick(option.id)}
              testID={`standardRadioButton-${option.id}`}
            />
          ),
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  explanation: { padding: SpacingScale.md, borderRadius: 12, backgroundColor: blue._10 },
  buttons: { gap: SpacingScale.md },
});
