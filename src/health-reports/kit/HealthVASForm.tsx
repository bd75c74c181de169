import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { H5 } from '@/design-system/typography/H5';

import { EQ5DCopyrightNotice } from './EQ5DCopyrightNotice';
import { Footer } from './Footer';
import { QuestionContainer } from './QuestionContainer';
import { findSelectedOnly, type AnsweredQuestion, type FormAnswer, type QuestionForm } from './questionForm';
import { VASScale } from './VASScale';

interface HealthVASFormProps {
  form: QuestionForm;
  onUpdateForm: (question: AnsweredQuestion, answer: FormAnswer) => void;
  onNext: (valid: boolean) => unknown;
}

const question = { group: 'eq5d', name: 'overall_health_vas', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.VAS.TITLE' } as const;

/** How good today's health is, from 0 to 100. Only Next stores it. */
export function HealthVASForm({ form, onUpdateForm, onNext }: HealthVASFormProps) {
  const stored = findSelectedOnly(form, question);
  const [selection, setSelection] = useState(typeof stored === 'number' ? stored : undefined);

  function finish(valid: boolean) {
    onUpdateForm(question, selection);
    return onNext(valid);
  }

  return (
    <>
      <QuestionContainer questions={[question]}>
        <View testID={`vasQuestion-${question.label}`}>
          <H5 translate={question.label} style={styles.title} />
          <View style={styles.area}>
            <View style={styles.beside}>
              <View style={styles.value}>
                <Body translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.VAS.YOUR_HEALTH" style={styles.centred} />
                <View style={styles.number}>
                  <H2 role="status" aria-level={undefined}>
                    {selection}
                  </H2>
                </View>
              </View>
            </View>
            <VASScale selected={selection} onUpdateSelection={setSelection} />
          </View>
          <EQ5DCopyrightNotice />
        </View>
      </QuestionContainer>
      <Footer isValid={selection !== undefined} onNext={finish} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginBottom: SpacingScale.md },
  centred: { textAlign: 'center' },
  area: { minHeight: 400 },
  // Ends before the knob, on the narrowest phones too.
  beside: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 115, maxWidth: '35%', justifyContent: 'center' },
  value: { minHeight: 141, padding: SpacingScale.sm, gap: SpacingScale.sm, borderRadius: 12, backgroundColor: dark_blue._20 },
  number: { flexGrow: 1, minHeight: 60, alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: Colors.white },
});
