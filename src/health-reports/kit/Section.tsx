import { useState, type ReactNode } from 'react';

import { Footer } from './Footer';
import { Question } from './Question';
import { QuestionContainer } from './QuestionContainer';
import type { AnsweredQuestion, FormAnswer, QuestionForm } from './questionForm';
import { readSection, type Entries, type Entry } from './readSection';
import type { Row } from './row';

interface SectionProps {
  rows: readonly Row[];
  form: QuestionForm;
  onUpdateForm: (question: AnsweredQuestion, answer: FormAnswer) => void;
  /** Told whether every question shown is answered. */
  onNext?: (valid: boolean) => unknown;
  /** Offers Next at once, also while answers are missing: the patient has left this step before. */
  userWentBack?: boolean;
  /** The patient has been told that answers are missing. */
  validationVisible?: boolean;
  /** What ends a report's last step, in place of Next. */
  children?: (valid: boolean) => ReactNode;
}

/** All questions of the card that begins with this one, also those that are still hidden. */
function cardOf(first: Row | undefined, rows: readonly Row[]) {
  const from = rows.findIndex(row => row === first);
  const next = rows.findIndex((row, index) => index > from && !row.continuesCard);
  return rows.slice(from, next === -1 ? undefined : next);
}

/** One step of a report: the questions of its table, one after the other. Give it a new `key` for each visit. */
export function Section({ rows, form, onUpdateForm, onNext, userWentBack = false, validationVisible = false, children }: SectionProps) {
  const [entries, setEntries] = useState<Entries>({});
  const [offersNext, setOffersNext] = useState(userWentBack);

  const cards = readSection(rows, form, entries, validationVisible);
  const questions = cards.flat();
  const isValid = questions.every(({ valid }) => valid);
  const offersNextWhileWrong = questions.some(({ row, wrong }) => wrong && row.input === 'number' && row.nextWhileWrong);

  function answer(row: Row, value: FormAnswer) {
    onUpdateForm(row, value);
    if (typeof row.endsStep === 'function' ? row.endsStep(value) : row.endsStep) setOffersNext(true);
  }
  function enter(row: Row, entry: Entry) {
    setEntries(held => ({ ...held, [row.name]: entry }));
  }

  if (cards.length === 0) return null; // the patient has no joint that is asked about
  return (
    <>
      {cards.map(card => (
        <QuestionContainer
          key={card[0]?.row.name}
          questions={cardOf(card[0]?.row, rows)}
          noFade={card[0]?.row === rows[0]}
          validationVisible={card.some(({ row, wrong }) => wrong && row.marks === 'card')}
        >
          {card.map(({ row, stored, shown, marked }) => (
            <Question key={row.name} {...{ row, stored, shown, marked }} onAnswer={answer} onEntry={enter} />
          ))}
        </QuestionContainer>
      ))}
      {children ? (
        children(isValid)
      ) : (
        <Footer isValid={isValid} visible={offersNext || offersNextWhileWrong} onNext={valid => onNext?.(valid)} />
      )}
    </>
  );
}
