import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

import type { Joint } from '@/core/user/user';
import type { TranslationKey } from '@/localisation/textKeys';

import { jointPictures } from './jointPictures';

export interface JointOption {
  id: Joint;
  translationKey: TranslationKey;
  icon: ComponentType<SvgProps>;
}

/** The joints that the service treats, in the order in which patients choose among them. */
export const joints: readonly JointOption[] = [
  { id: 'hip', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.HIP', icon: jointPictures.hip },
  { id: 'knee', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.KNEE', icon: jointPictures.knee },
  { id: 'lower_back', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.LOWER_BACK', icon: jointPictures.lower_back },
  { id: 'neck', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.NECK', icon: jointPictures.neck },
  { id: 'shoulder', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.SHOULDER', icon: jointPictures.shoulder },
  { id: 'hand', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.HAND', icon: jointPictures.hand },
  { id: 'elbow', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.ELBOW', icon: jointPictures.elbow },
  { id: 'wrist', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.WRIST', icon: jointPictures.wrist },
  { id: 'lower_leg', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.LOWER_LEG', icon: jointPictures.lower_leg },
  { id: 'foot', translationKey: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_SELECTION.FOOT', icon: jointPictures.foot },
];

export const getNameAndIcon = (joint: string | null | undefined) => joints.find(({ id }) => id === joint);
