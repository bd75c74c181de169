import type { AppConfig } from '../config/appConfig';

/** Gender, date of birth, height and weight. */
export const CommonQuestionsCount = 4;

/** The place of a joint's last question: in Sweden, and elsewhere. */
const lastQuestions: Partial<Record<string, readonly [sweden: number, elsewhere: number]>> = {
  hip: [10, 9],
  knee: [10, 9],
  hand: [9, 8],
  shoulder: [11, 10],
  lower_back: [10, 8],
  neck: [12, 11],
};

/** Whether the patient may be asked how long the pain has lasted, and questions about recent pain after that. */
export const canAddAcuteQuestions = (isTreatmentSwitching: boolean, isCustomTreatmentEnabled: boolean) =>
  isCustomTreatmentEnabled && !isTreatmentSwitching;

/** How many questions the progress bar counts, from the choice of the joint on. Those that a patient skips count, too. */
export function getMaxQuestions(
  seekHelpFor: string,
  hasDateQuestion: boolean,
  { market }: AppConfig,
  isTreatmentSwitching: boolean,
  isCustomTreatmentEnabled: boolean,
): number {
  const [sweden, elsewhere] = lastQuestions[seekHelpFor] ?? [0, 0];
  return (
    (market === 'SE' ? sweden : elsewhere) +
    CommonQuestionsCount +
    (canAddAcuteQuestions(isTreatmentSwitching, isCustomTreatmentEnabled) ? 1 : 0) -
    (hasDateQuestion ? 0 : 1) -
    (isTreatmentSwitching ? 3 : 0)
  );
}
