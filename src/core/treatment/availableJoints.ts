import { z } from 'zod';

import { schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';

export const availableJointsSchema = z.object({
  hip: z.boolean(),
  knee: z.boolean(),
  lower_back: z.boolean(),
  hand: z.boolean(),
  shoulder: z.boolean(),
  neck: z.boolean(),
  elbow: z.boolean().optional(),
  foot: z.boolean().optional(),
  wrist: z.boolean().optional(),
  lower_leg: z.boolean().optional(),
});
export type AvailableJoints = z.output<typeof availableJointsSchema>;

const courseSchema = z.object({ course_week: z.number().nullable(), location: z.string().nullable() });
const treatmentSwitchingJointsSchema = z.object({
  available: availableJointsSchema,
  current: courseSchema,
  previous: z.array(courseSchema),
});
export type TreatmentSwitchingJoints = z.output<typeof treatmentSwitchingJointsSchema>;

/** The joints that the patient may switch to, with the present and the earlier treatments. */
export const fetchAvailableJoints = (api: Api, patientId: number) =>
  api(
    path`patients/${patientId}/treatment_switching/available_joints`,
    { method: 'GET' },
    schemaResponseHandler(treatmentSwitchingJointsSchema),
  );

/** The joints that a new patient may name. The additional ones need a custom treatment. */
export const fetchAvailablePainfulJoints = (api: Api, patientId: number, additionalJoints: boolean) =>
  api(
    path`patients/${patientId}/available_painful_joints`,
    { method: 'GET', query: { additional_joints: additionalJoints } },
    schemaResponseHandler(availableJointsSchema),
  );
