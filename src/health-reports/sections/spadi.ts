import type { Row } from '../kit/row';

const item = { group: 'spadi', input: 'scale' } as const;
const pain = {
  ...item,
  min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.NO_PAIN',
  max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.WORST_CONDITION',
} as const;
const difficulty = {
  ...item,
  min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.NO_DIFFICULTY',
  max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.REQUIRES_HELP',
} as const;
const texts = 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SHOULDER_PAIN';

/** Pain and difficulties with a bad shoulder in the past week. */
export const spadiQuestions: readonly Row[] = [
  { ...pain, name: 'worst_pain', label: `${texts}.WORST_PAIN`, introduction: `${texts}.HEADER`, subtitle: `${texts}.SUB_HEADER_ONE` },
  { ...pain, name: 'lying', label: `${texts}.LYING`, continuesCard: true },
  { ...pain, name: 'reaching_high', label: `${texts}.REACHING_HIGH`, continuesCard: true },
  { ...pain, name: 'touching_neck', label: `${texts}.TOUCHING_NECK`, continuesCard: true },
  { ...pain, name: 'pushing_arm', label: `${texts}.PUSHING_ARM`, continuesCard: true },

  { ...difficulty, name: 'washing_hair', label: `${texts}.WASHING_HAIR`, subtitle: `${texts}.SUB_HEADER_TWO` },
  { ...difficulty, name: 'washing_back', label: `${texts}.WASHING_BACK`, continuesCard: true },
  { ...difficulty, name: 'putting_on_shirt', label: `${texts}.PUTTING_ON_SHIRT`, continuesCard: true },
  { ...difficulty, name: 'putting_on_shirt_buttons', label: `${texts}.PUTTING_ON_SHIRT_BUTTONS`, continuesCard: true },
  { ...difficulty, name: 'putting_on_pants', label: `${texts}.PUTTING_ON_PANTS`, continuesCard: true },
  { ...difficulty, name: 'high_shelf', label: `${texts}.HIGH_SHELF`, continuesCard: true },
  { ...difficulty, name: 'carry_heavy', label: `${texts}.CARRY_HEAVY`, continuesCard: true },
  { ...difficulty, name: 'back_pocket', label: `${texts}.BACK_POCKET`, continuesCard: true },
];
