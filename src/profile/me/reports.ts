import { z } from 'zod';

import { schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';

const reportsSchema = z.object({ reports: z.array(z.object({ value: z.number(), week_number: z.number() })) });
type Reports = z.output<typeof reportsSchema>;

/** A weekly report as a point of the progress chart: the week, and what was reported. */
export interface ReportPoint {
  x: number;
  y: number;
}

export const painReportData = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/pain_tracking/current`, { method: 'GET' }, schemaResponseHandler(reportsSchema));

export const functionalReportData = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/physical_function_reports/current`, { method: 'GET' }, schemaResponseHandler(reportsSchema));

/** The first report comes first; the server has the latest there. */
export const reportMapper = ({ reports }: Reports): ReportPoint[] =>
  reports.map(({ week_number, value }) => ({ x: week_number, y: value })).reverse();
