import { healthFormOptions } from '../kit/healthFormOptions';
import type { Row } from '../kit/row';

const item = { group: 'fihoa', input: 'radio', options: healthFormOptions.fihoaOptions } as const;
const next = { ...item, continuesCard: true } as const;
const texts = 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.FIHOA';

/** What a bad hand still does. */
export const fihoaQuestions: readonly Row[] = [
  { ...item, name: 'turn_key', label: `${texts}.QUESTION_ONE` },
  { ...next, name: 'cut_meat', label: `${texts}.QUESTION_TWO` },
  { ...next, name: 'use_scissors', label: `${texts}.QUESTION_THREE` },
  { ...next, name: 'lift_bottle', label: `${texts}.QUESTION_FOUR` },
  { ...next, name: 'clench_fist', label: `${texts}.QUESTION_FIVE` },
  { ...next, name: 'tie_knot', label: `${texts}.QUESTION_SIX` },
  { ...next, name: 'use_screwdriver', label: `${texts}.QUESTION_SEVEN` },
  { ...next, name: 'fasten_buttons', label: `${texts}.QUESTION_EIGHT` },
  { ...next, name: 'write', label: `${texts}.QUESTION_NINE` },
  { ...next, name: 'accept_handshake', label: `${texts}.QUESTION_TEN` },
];
