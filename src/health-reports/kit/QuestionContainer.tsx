import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fade } from '@/design-system/content/Fade';
import { Colors, red } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

import { FormKeys, type ListedQuestion } from './FormKeys';

interface QuestionContainerProps {
  questions?: readonly ListedQuestion[];
  /** Draws the card's border in red. */
  validationVisible?: boolean;
  /** For the card with which a step opens. */
  noFade?: boolean;
  children?: ReactNode;
}

/** The white card of a question, or of a few that belong together. */
export function QuestionContainer({ questions, validationVisible = false, noFade = false, children }: QuestionContainerProps) {
  const card = (
    <View testID={questions?.[0]?.label || undefined} style={[styles.card, validationVisible && styles.wrong]}>
      <FormKeys questions={questions} />
      {children}
    </View>
  );
  return noFade ? (
    card
  ) : (
    <Fade visible duration={500}>
      {card}
    </Fade>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: SpacingScale.sm,
    padding: 20,
    borderRadius: 12,
    borderWidth: 2.5,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  wrong: { borderColor: red._30 },
});
