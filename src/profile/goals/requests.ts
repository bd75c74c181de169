import { z } from 'zod';

import { AssertStatus, StatusCode, schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';

const goalSchema = z.object({
  id: z.number(),
  patient_id: z.number(),
  free_text: z.string().nullable(),
  /** What the patient wants to reach, and from where; on the scales of the reports. */
  pain: z.number().nullable(),
  functionality: z.number().nullable(),
  baseline_pain: z.number().nullable(),
  baseline_functionality: z.number().nullable(),
});
export type Goal = z.output<typeof goalSchema>;

/** Targets go out as typed. */
export type GoalEntries = Record<'free_text' | 'functionality' | 'pain', string | null>;

export const getCurrentGoal = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/goals`, { method: 'GET', query: { period: 'current' } }, schemaResponseHandler(z.array(goalSchema)));

export const addGoal = (api: Api, patientId: number, body: GoalEntries) =>
  api(path`patients/${patientId}/goals`, { method: 'POST', body }, AssertStatus.OK);

export const updateGoal = (api: Api, patientId: number, goalId: number, body: GoalEntries) =>
  api(path`patients/${patientId}/goals/${goalId}`, { method: 'PUT', body }, AssertStatus.OK);

/** A goal that is gone already is deleted: the answer to an earlier try may have been lost. */
export const deleteGoal = (api: Api, patientId: number, goalId: number) =>
  api(path`patients/${patientId}/goals/${goalId}`, { method: 'DELETE' }, answer => {
    if (answer.status !== StatusCode.NotFound) AssertStatus.OK(answer);
  });
