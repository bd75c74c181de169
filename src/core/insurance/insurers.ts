import { z } from 'zod';

import { AssertStatus, parseJSON, schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';

const insurerSchema = z.object({
  id: z.number(),
  name: z.string(),
  /** The plan leaves a part of the price to the patient. */
  copay_consent: z.boolean(),
  eligibility_check_id: z.string(),
  medicare: z.boolean(),
});
export type Insurer = z.output<typeof insurerSchema>;

const verdictSchema = z.object({
  supported: z.boolean(),
  eligible_for_free_trial: z.boolean(),
  free_trial_days: z.number(),
});

const byName = (a: Insurer, b: Insurer) => a.name.toUpperCase().localeCompare(b.name.toUpperCase());

/** The US insurers by name; with a zip code only those recommended there. */
export const fetchUSHealthPlanProviders = (api: Api, zipCode?: string) =>
  api(
    'us_insurance/potential_payers',
    { method: 'GET', query: zipCode ? { zip_code: zipCode, filter: 'recommended' } : undefined },
    async answer => [...(await parseJSON(answer, z.array(insurerSchema), AssertStatus.OK))].sort(byName),
  );

export const getUSHealthPlanProviderById = (api: Api, insurerId: number) =>
  api(path`us_insurance/payers/${insurerId}`, { method: 'GET' }, answer => parseJSON(answer, insurerSchema, AssertStatus.OK));

/** Whether the service works with the insurer. */
export const verifyUSHealthPlan = ({
  api,
  patientId,
  payerId,
  zipCode,
}: {
  api: Api;
  patientId: number;
  payerId: number;
  zipCode?: string;
}) =>
  api(
    path`us_insurance/verify_payer/${payerId}`,
    { method: 'POST', body: { patient_id: patientId, zip_code: zipCode } },
    schemaResponseHandler(verdictSchema),
  );

/** Gives the id of the patient's insurance record. */
export async function updatePrimaryInsurance(api: Api, patientId: number, insurerId: number): Promise<number> {
  const { id } = await api(
    path`us_insurance/patient_insurance/${patientId}/update_primary_insurance`,
    { method: 'PUT', body: { insurance_company_id: insurerId } },
    schemaResponseHandler(z.object({ id: z.number() }), 'bad updatePrimaryInsurance response'),
  );
  return id;
}
