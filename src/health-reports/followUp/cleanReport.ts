import type { PainLocation } from '@/core/treatment/painLocationJoint';

import { cleanAnswers, withoutUnasked } from '../common/cleanAnswers';
import { isJoint, noJoint, readJoints } from '../kit/fingerJoints';
import { noLocation, readLocations } from '../kit/painLocations';
import { removeAnswer, type FormAnswer, type FormSelections } from '../kit/questionForm';

/** The body of a follow-up report. */
export function cleanReport(selections: FormSelections, joint: PainLocation): FormSelections {
  let answers = cleanAnswers(selections, joint);

  const sideEffects = 'unwanted_side_effects_information';
  if (selections.unwanted_side_effects === 'false') answers = removeAnswer(answers, sideEffects);
  answers = withoutUnasked(answers, sideEffects, 'type_of_unwanted_side_effects', '2');

  const locations = readLocations(selections.pain_locations).filter(({ location }) => location !== noLocation.value);
  answers = withList(answers, 'pain_locations', locations);

  if (joint.location !== 'hand') return answers;
  const entries = readJoints(selections.hand_specific_finger_joints);
  return withList(answers, 'hand_specific_finger_joints', entries.includes(noJoint) ? [] : entries.filter(isJoint));
}

/** "None" is sent as no list at all. */
const withList = (answers: FormSelections, name: string, list: NonNullable<Extract<FormAnswer, readonly unknown[]>>) =>
  list.length > 0 ? { ...answers, [name]: list } : removeAnswer(answers, name);
