import type { HealthQuestionAnswers } from '@/core/health-questions/formatAnswers';
import { assertRead, AssertStatus } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import type { Answer } from '@/core/server/httpRequest';
import { path } from '@/core/server/path';

/** Leaves the answers with the server until the plan for the new treatment is paid. */
export const submitHealthReportData = (api: Api, patientId: number, answers: HealthQuestionAnswers) =>
  api(path`patients/${patientId}/treatment_switching/initial_health_report`, { method: 'POST', body: answers }, AssertStatus.OK);

const conflict = 409;

/** A conflict means that no answers are waiting: an earlier request has started the treatment, and only its response was lost. */
function assertSwitched(answer: Answer) {
  if (answer.status !== conflict) assertRead(answer);
}

/** Starts the treatment that the waiting answers are about. */
export const switchTreatmentProgramSeparately = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/treatment_switching/switch_treatment_programs`, { method: 'POST' }, assertSwitched);
