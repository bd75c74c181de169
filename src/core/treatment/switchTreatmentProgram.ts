import type { HealthQuestionAnswers } from '../health-questions/formatAnswers';
import { AssertStatus } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';

/** Starts the treatment that the answers are about. */
export const switchTreatmentProgram = (api: Api, patientId: number, answers: HealthQuestionAnswers) =>
  api(path`patients/${patientId}/switch_treatment_programs`, { method: 'POST', body: answers }, AssertStatus.OK);
