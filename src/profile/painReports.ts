import { z } from 'zod';

import { schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';

export const reports = z.array(z.object({ value: z.number(), week_number: z.number() }));
const painReportsSchema = z.object({ reports });
export type Report = z.output<typeof reports>[number];

/** A report as a point of the progress chart: the week and what was reported. */
export interface ReportPoint {
  x: number;
  y: number;
}

export const painReportData = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/pain_tracking/current`, { method: 'GET' }, schemaResponseHandler(painReportsSchema));

export const reportMapper = (points: readonly Report[]): ReportPoint[] =>
  points.map(({ week_number, value }) => ({ x: week_number, y: value }));
