import { FingerInnerJoints, Fingers } from '@/core/treatment/fingers';
import type { ValidatorRule } from '@/core/validation/rules';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';
import type { TranslationKey } from '@/localisation/textKeys';

interface JointOption {
  value: string;
  label: TranslationKey;
}

export const hands: readonly JointOption[] = [
  { value: 'left', label: 'TRANSLATION.JOINT.LEFT_HAND' },
  { value: 'right', label: 'TRANSLATION.JOINT.RIGHT_HAND' },
];

const thumbJoints: readonly JointOption[] = [
  { value: FingerInnerJoints.THUMB_END_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.IP' },
  { value: FingerInnerJoints.KNUCKLE_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.THUMB_MCP' },
  { value: FingerInnerJoints.THUMB_BASE, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.CMC' },
];
const joints: readonly JointOption[] = [
  { value: FingerInnerJoints.END_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.DIP' },
  { value: FingerInnerJoints.MIDDLE_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.PIP' },
  { value: FingerInnerJoints.KNUCKLE_JOINT, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.MCP' },
];

export const fingers: readonly (JointOption & { joints: readonly JointOption[] })[] = [
  { value: Fingers.THUMB, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.THUMB', joints: thumbJoints },
  { value: Fingers.INDEX_FINGER, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.INDEX_FINGER', joints },
  { value: Fingers.MIDDLE_FINGER, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.MIDDLE_FINGER', joints },
  { value: Fingers.RING_FINGER, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.RING_FINGER', joints },
  { value: Fingers.LITTLE_FINGER, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ANSWERS.HAND_JOINT.LITTLE_FINGER', joints },
];

/** The patient's answer that no finger hurts. It may stand beside others. */
export const noJoint = 'none';

/** "left_thumb" is a finger, "left_thumb_mcp" one of its joints. */
export const readJoints = (answer: unknown): string[] => (Array.isArray(answer) ? answer.filter(item => typeof item === 'string') : []);
export const isJoint = (entry: string) => entry.split('_').length === 3;

export const fingerJointRules: readonly ValidatorRule[] = [
  { function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.ALTERNATIVE' },
  {
    // Its message stands below the finger's own boxes.
    function(value) {
      if (!readJoints(value).some(entry => entry === noJoint || isJoint(entry))) throw 'fingerJoints.joint';
    },
  },
];

/** Sets the ticked joints of a finger, or unticks the finger. The finger that was changed last comes last. */
export function changeFinger(entries: readonly string[], finger: string, chosen?: readonly string[]): string[] {
  const others = entries.filter(entry => !entry.startsWith(`${finger}_`));
  if (!chosen) return others.filter(entry => entry !== finger);
  return [...others, ...(others.includes(finger) ? [] : [finger]), ...chosen.map(joint => `${finger}_${joint}`)];
}
