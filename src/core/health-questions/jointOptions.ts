import { joints, type JointOption } from '@/design-system/joints/joints';

import type { AvailableJoints, TreatmentSwitchingJoints } from '../treatment/availableJoints';
import type { JointHealthQuestionOption } from './questions';

type PreviousJoints = TreatmentSwitchingJoints['previous'];

export const addPreviousTreatment = (options: readonly JointOption[], previousJoints: PreviousJoints): JointHealthQuestionOption[] =>
  options.map(option => ({
    ...option,
    course_week: previousJoints.find(({ location }) => location === option.id)?.course_week ?? null,
  }));

/** The joints on offer. One that the server does not name is not treated. */
export const getEnabledOptions = (availableJoints: AvailableJoints, previousJoints: PreviousJoints) =>
  addPreviousTreatment(
    joints.filter(({ id }) => availableJoints[id]),
    previousJoints,
  );
