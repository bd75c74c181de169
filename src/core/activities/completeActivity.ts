import { AssertStatus } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';

/** Where activities of each type are completed. Other types are done by what they lead to. */
const collections = {
  exercise: 'exercises',
  text_lesson: 'text_lessons',
  functional_test: 'activities',
  subscription: 'activities',
  attestation_form: 'attestation_forms',
  w1_health_report: 'w1_health_reports',
  weekly_health_report: 'weekly_health_reports',
  followup_health_report: 'followup_health_reports',
  physical_examination: 'activities',
  introduction: 'activities',
  meet_your_pt: 'activities',
  npo_consent: 'activities',
} as const;
export type CompletableActivityType = keyof typeof collections;

export const completeActivityHelper = (
  api: Api,
  patientId: number,
  activity: { id: number; type: CompletableActivityType },
  body?: object,
) => api(path`patients/${patientId}/${collections[activity.type]}/${activity.id}`, { method: 'PUT', body }, AssertStatus.OK);
