import type { ReportPoint } from '../me/reports';
import type { Goal } from './requests';

/** From where the patient starts, and what they want to reach. */
export interface GoalSpan {
  baseline: number;
  value: number;
}

const span = (baseline: number | null, value: number | null): GoalSpan | null =>
  baseline === null || value === null ? null : { baseline, value };

export const painGoal = (goal: Goal) => span(goal.baseline_pain, goal.pain);
export const functionalityGoal = (goal: Goal) => span(goal.baseline_functionality, goal.functionality);
export const hasGoal = ({ free_text, pain, functionality }: Goal) => [free_text, pain, functionality].some(part => part !== null);

/** Changes and returns the goal itself. */
export const addBaselineGoal = (goal: Goal, baseline_pain: number, baseline_functionality: number): Goal =>
  Object.assign(goal, { baseline_pain, baseline_functionality });

/** The first of the goals. It starts where the first reports stood, whatever the server has noted; at 0 without reports. */
export function currentGoal(
  goals: readonly Goal[] = [],
  painReports: readonly ReportPoint[] = [],
  functionReports: readonly ReportPoint[] = [],
): Goal | undefined {
  const goal = goals[0];
  return goal && hasGoal(goal) ? addBaselineGoal({ ...goal }, painReports[0]?.y ?? 0, functionReports[0]?.y ?? 0) : goal;
}
