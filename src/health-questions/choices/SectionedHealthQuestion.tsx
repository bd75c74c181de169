import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import type { SectionedHealthQuestionData } from '@/core/health-questions/questions';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { Faq } from '@/design-system/faq/Faq';
import { PressableDropdown } from '@/design-system/faq/PressableDropdown';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { useTranslate } from '@/localisation/useTranslate';

import { QuestionTitle } from '../parts/QuestionTitle';
import type { QuestionViewProps } from '../parts/questionView';
import { JointTile } from './JointTile';
import { faqData } from './faqData';
import { useSinglePick } from './useSinglePick';

interface SectionedHealthQuestionProps extends QuestionViewProps<SectionedHealthQuestionData> {
  /** The answers have opened below the page's end, or closed. */
  onFaqExpanded: () => void;
}

/** Where it hurts: the first question of every intake. */
export function SectionedHealthQuestion({ data, onNext, onFaqExpanded }: SectionedHealthQuestionProps) {
  const translate = useTranslate();
  const [isPicked, pick] = useSinglePick(data.tag, onNext);
  const [isExpanded, setIsExpanded] = useState(false);

  function flipFaq() {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.linear);
    setIsExpanded(!isExpanded);
    if (!isExpanded) analytics.track(AnalyticEvents.TREATMENT_SWICHING.FAQ_PRESSED);
    onFaqExpanded();
  }

  return (
    <>
      <QuestionTitle title={data.title} />
      <View role="radiogroup" aria-label={data.title(translate)} style={styles.tiles}>
        {[...data.firstOptions(), ...data.secondOptions()].map(option => (
          <JointTile key={option.id} option={option} disabled={isPicked} onPick={pick} />
        ))}
      </View>
      {data.faq && (
        <View>
          <PressableDropdown expanded={isExpanded} onPress={flipFaq} />
          {isExpanded && <Faq data={faqData} />}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SpacingScale.sm2 },
});
