import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormStyles } from '@/design-system/choices/FormStyles';
import { Fade } from '@/design-system/content/Fade';
import { HTML } from '@/design-system/content/HTML';
import { TextPresets } from '@/design-system/content/TextPresets';
import { FormDivider } from '@/design-system/forms/FormDivider';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { H5 } from '@/design-system/typography/H5';
import { useTranslate } from '@/localisation/useTranslate';

import { EQ5DCopyrightNotice } from './EQ5DCopyrightNotice';
import type { FormAnswer } from './questionForm';
import { QuestionInput } from './QuestionInput';
import type { Entry } from './readSection';
import type { Row } from './row';

export interface QuestionProps {
  row: Row;
  /** What the form holds, and what the input shows. */
  stored: FormAnswer;
  shown: FormAnswer;
  /** Whether it may show its errors yet. */
  marked: boolean;
  onAnswer: (row: Row, answer: FormAnswer) => void;
  onEntry: (row: Row, entry: Entry) => void;
}

/** One question in its card. An answer redraws only the question that it belongs to. */
export const Question = memo(function Question(props: QuestionProps) {
  const { row } = props;
  const { label, labelParams: translateParams, heading } = row;
  const translate = useTranslate();
  const name = heading || label || undefined;

  const question = (
    <View role="group" aria-label={name ? translate(name, translateParams) : undefined}>
      {row.introduction && <Body translate={row.introduction} translateParams={translateParams} style={FormStyles.containerHeader} />}
      {row.title && <BodyBold translate={row.title} translateParams={translateParams} style={FormStyles.containerHeader} />}
      {row.markup && (
        <View style={styles.markup}>
          <HTML source={{ html: translate(row.markup, translateParams) }} baseStyle={TextPresets.B2} />
        </View>
      )}
      {row.subtitle && <H5 translate={row.subtitle} translateParams={translateParams} style={FormStyles.header} />}
      {name && <H5 translate={name} translateParams={translateParams} style={FormStyles.header} />}
      {heading && label && <Body translate={label} translateParams={translateParams} style={FormStyles.containerHeader} />}
      {row.details && <Body translate={row.details} translateParams={translateParams} style={FormStyles.containerHeader} />}
      <QuestionInput {...props} />
      {row.notice && <EQ5DCopyrightNotice />}
    </View>
  );
  return row.continuesCard && name ? <Revealed testID={label || undefined}>{question}</Revealed> : question;
});

/** A further question of a card: it fades in below a line. */
const Revealed = ({ testID, children }: { testID?: string; children: ReactNode }) => (
  <Fade visible duration={500} testID={testID}>
    <FormDivider />
    {children}
  </Fade>
);

const styles = StyleSheet.create({ markup: { marginBottom: SpacingScale.md } });
