import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SelectButton } from '@/design-system/choices/SelectButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';

import type { PaymentDetailsStack } from './paymentDetailsFlow';

const question = 'TRANSLATION.PATIENT_CLAIM.DO_YOU_HAVE_EXEMPTION_CARD';
const answers = [
  { id: 'yes', label: 'TRANSLATION.YES', leadsTo: 'ExemptionCard' },
  { id: 'no', label: 'TRANSLATION.NO', leadsTo: 'CardPaymentDetails' },
] as const;

/** Milliseconds for which the patient sees the chosen answer before the next page opens. */
const pause = 400;

/** Asks whether the patient has an exemption card. */
export function PaymentSelectionScreen({ navigation }: NativeStackScreenProps<PaymentDetailsStack, 'PaymentSelection'>) {
  const translate = useTranslate();
  const [chosen, setChosen] = useState<string>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function choose({ id, leadsTo }: (typeof answers)[number]) {
    setChosen(id);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => navigation.navigate(leadsTo), pause);
  }

  return (
    <StickyFooterLayout testID="paymentSelectionScreen">
      <View style={styles.page}>
        <H3 translate={question} />
        <View role="radiogroup" aria-label={translate(question)} style={styles.answers}>
          {answers.map(answer => (
            <SelectButton
              key={answer.id}
              role="radio"
              testID={`freeCard-${answer.id}`}
              translate={answer.label}
              selected={chosen === answer.id}
              onPress={() => choose(answer)}
              style={styles.answer}
            />
          ))}
        </View>
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.lg, paddingVertical: SpacingScale.lg },
  answers: { alignSelf: 'center', gap: SpacingScale.md, width: '100%', maxWidth: 500 },
  answer: { width: '100%' },
});
