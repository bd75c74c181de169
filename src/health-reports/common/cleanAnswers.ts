import type { PainLocation } from '@/core/treatment/painLocationJoint';

import { removeAnswer, storeAnswer, type FormSelections } from '../kit/questionForm';

/** The statements on a bad back, in the order of their boxes. */
const statements = [
  'stay_at_home',
  'change_position_frequently',
  'walk_more_slowly',
  'no_house_work',
  'handrail_upstairs',
  'lie_resting',
  'hold_chair',
  'help_do_things',
  'dressed_slowly',
  'stand_short_periods',
  'no_bend_kneel',
  'hard_get_out_of_chair',
  'painful_back',
  'turn_bed',
  'bad_appetite',
  'putting_on_socks',
  'walk_short_distance',
  'sleep_less',
  'help_dressed',
  'sit_down_much',
  'avoid_heavy_jobs',
  'bad_tempered',
  'slow_upstairs',
  'stay_in_bed',
  'rmdq_none',
];

const lacks = (ticks: unknown, value: string) => Array.isArray(ticks) && !ticks.includes(value);

function rmdqRecord(ticks: unknown) {
  const ticked = Array.isArray(ticks) ? ticks : [];
  return Object.fromEntries(statements.map((name, position) => [name, String(ticked.includes(String(position)))]));
}

/** Removes a typed description when the box that asked for it is no longer ticked. */
export const withoutUnasked = (answers: FormSelections, description: string, boxes: string, box: string) =>
  lacks(answers[boxes], box) ? removeAnswer(answers, description) : answers;

/** Converts the answers of both reports into what the server expects. The form's own answers stay: the patient may go on with them. */
export function cleanAnswers(selections: FormSelections, { location }: PainLocation): FormSelections {
  const { work_situation: work, free_text_medical_information: text } = selections;
  let answers = storeAnswer(selections, 'employed', work === '0' ? '1' : '0', 'wpai');
  if (typeof text === 'string') answers = storeAnswer(answers, 'free_text_medical_information', text.trim());
  if (location === 'lower_back') answers = { ...answers, rmdq: rmdqRecord(selections.rmdq) };
  return withoutUnasked(answers, 'injection_received_types_information', 'injection_received_types', '3');
}
