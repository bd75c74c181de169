import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

import type { Joint } from '@/core/user/user';
import type { TranslationKey } from '@/localisation/textKeys';

export interface JointOption {
  id: Joint;
  translationKey: TranslationKey;
  icon?: ComponentType<SvgProps>;
}

/** The joints that the service treats, in the order in which patients choose among them. */
export const joints: readonly JointOption[] = [
  { id: 'hip', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.HIP' },
  { id: 'knee', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.KNEE' },
  { id: 'lower_back', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.LOWER_BACK' },
  { id: 'neck', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.NECK' },
  { id: 'shoulder', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.SHOULDER' },
  { id: 'hand', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.HAND' },
  { id: 'elbow', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.ELBOW' },
  { id: 'wrist', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.WRIST' },
  { id: 'lower_leg', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.LOWER_LEG' },
  { id: 'foot', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.FOOT' },
];

export const getNameAndIcon = (joint: string | null | undefined) => joints.find(({ id }) => id === joint);
