import { currentGoal, functionalityGoal, painGoal } from './goal';
import type { Goal } from './requests';

const goal: Goal = {
  id: 5,
  patient_id: 122,
  free_text: null,
  pain: 2,
  functionality: null,
  baseline_pain: 9,
  baseline_functionality: 9,
};

test('a goal starts where the first reports stood, or at 0, and the record it came with stays as it is', () => {
  const goals = [Object.freeze(goal), { ...goal, id: 6, pain: 8 }];
  const pain = [
    { x: 1, y: 7 },
    { x: 2, y: 4 },
  ];
  const shown = currentGoal(goals, pain, []);
  expect(shown && painGoal(shown)).toEqual({ baseline: 7, value: 2 });
  expect(shown && functionalityGoal(shown)).toBeNull();
  expect(currentGoal(goals)?.baseline_pain).toBe(0);
  expect(currentGoal([], pain)).toBeUndefined();
});
