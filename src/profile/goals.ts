/** What the patient wants to reach, and where the first reports stood. */
export interface Goal {
  pain?: number | null;
  functionality?: number | null;
  baseline_pain?: number | null;
  baseline_functionality?: number | null;
  free_text?: string | null;
}

const isGiven = <T>(value: T | null | undefined): value is T => value !== null && value !== undefined;

const span = (baseline: number | null | undefined, value: number | null | undefined) =>
  isGiven(baseline) && isGiven(value) ? { baseline, value } : null;

/** Changes and returns the goal itself. */
export const addBaselineGoal = <G extends Goal>(goal: G, baseline_pain: number | null, baseline_functionality: number | null): G =>
  Object.assign(goal, { baseline_pain, baseline_functionality });

export const painGoal = (goal: Goal) => span(goal.baseline_pain, goal.pain);
export const functionalityGoal = (goal: Goal) => span(goal.baseline_functionality, goal.functionality);
export const hasGoal = ({ free_text, pain, functionality }: Goal) => [free_text, pain, functionality].some(isGiven);
