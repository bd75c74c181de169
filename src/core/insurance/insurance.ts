import { z } from 'zod';

import { isTransient } from '../errors';
import { AssertStatus, assertSuccess, decodeJSON, schemaResponseHandler, StatusCode } from '../server/answers';
import type { Answer, Api } from '../server/api';
import { TimeoutError, UnexpectedResponse, UnexpectedStatus } from '../server/errors';
import { path } from '../server/path';
import { timeout } from '../timeout';
import type { User } from '../user/user';

/** What cannot be read counts as absent: the rest of the record still tells who pays. */
const text = z.string().nullish().catch(null);
const payerSchema = z.object({
  /** "eligible" when covered, "unknown" while the record is not valid. */
  status: text,
  copay_consent: z.boolean().nullish().catch(null),
  insurance_company_name: text,
  member_id: text,
});
const insuranceSchema = payerSchema.extend({ secondary_payer: payerSchema.nullish().catch(null) });
export type USInsurance = z.output<typeof insuranceSchema>;

export const isUSInsuranceEligible = (insurance: Pick<USInsurance, 'status'> | null | undefined) => insurance?.status === 'eligible';
export const hasValidInsurance = (insurance: USInsurance | null) => insurance !== null && insurance.status !== 'unknown';

/** Whether one of the patient's insurers covers the treatment, and whether that one leaves a part to pay. */
export function getUsInsuranceEligibleData(insurance: USInsurance | null) {
  const covering = [insurance, insurance?.secondary_payer].find(isUSInsuranceEligible);
  return { eligible: Boolean(covering), copay_consent: covering?.copay_consent ?? false };
}

const lookUpSchema = z.object({ insurance_found: z.boolean().nullish(), data: z.unknown().optional() });

/** Null when the patient has none. A failing server is no such answer: it would tell an insured patient to pay. */
export const fetchUSInsurance = (api: Api, patientId: number) =>
  api(path`us_insurance/patient_insurance/${patientId}`, { method: 'GET' }, async (answer): Promise<USInsurance | null> => {
    if (answer.status === StatusCode.NotFound) return null;
    if (answer.status >= 500) assertSuccess(answer);
    const { data: lookUp } = lookUpSchema.safeParse(await decodeJSON(answer));
    if (lookUp?.insurance_found === false) return null;

    assertSuccess(answer);
    if (lookUp && (!lookUp.insurance_found || lookUp.data === null)) return null;
    const insurance = insuranceSchema.safeParse(lookUp?.data);
    if (!insurance.success) throw new UnexpectedResponse('bad us_insurance data', insurance.error);
    return insurance.data;
  });

export const copayConsent = (api: Api, patientId: number) =>
  api(path`us_insurance/patient_insurance/${patientId}/copay_consent`, { method: 'PUT', body: { copay_consent: true } }, AssertStatus.OK);

export interface InsuranceMembership {
  insurance_company_id: number;
  member_id: string;
}

export type CoverageResult =
  | { error: string }
  | {
      error?: undefined;
      supported: { primary: boolean };
      insurance: { primary: USInsurance };
      eligibility: { primary: boolean; secondary: boolean };
    };

const pollEveryMs = 1000;
/** A request that gets no answer takes another half minute, so the patient waits three minutes at most. */
const lastQuestionAfterMs = 149_000;

/** Hands in the patient's insurance and waits for the verdict, which the server works out in the background. */
export async function updateUSInsuranceData(
  api: Api,
  user: Pick<User, 'id' | 'first_name' | 'last_name'> & { patient_profile: Pick<User['patient_profile'], 'birthday'> },
  primary: InsuranceMembership,
  secondary?: InsuranceMembership,
  tries = 60,
): Promise<CoverageResult> {
  const { polling_token } = await api(
    'us_insurance/update_insurance_data',
    {
      method: 'POST',
      body: {
        patient_id: user.id,
        first_name: user.first_name,
        last_name: user.last_name,
        birthday: user.patient_profile.birthday,
        member_id: primary.member_id,
        insurance_company_id: primary.insurance_company_id,
        secondary_payer: secondary && { insurance_company_id: secondary.insurance_company_id, member_id: secondary.member_id },
      },
    },
    schemaResponseHandler(z.object({ polling_token: z.string() }), 'bad update_insurance_data data'),
  );

  const startedAt = Date.now();
  for (let left = tries; ;) {
    const result = await api(path`async_results/${polling_token}`, { method: 'GET' }, readCoverage).catch((error: unknown) => {
      if (!isTransient(error)) throw error;
      return null; // a lost answer is asked for again: otherwise the patient would have to begin anew
    });
    if (result) return result;
    left -= 1;
    if (left <= 0 || Date.now() - startedAt > lastQuestionAfterMs) throw new TimeoutError();
    await timeout(pollEveryMs);
  }
}

const nothing = z.union([z.literal(false), z.literal(0), z.literal(''), z.null()]).optional();

/** Gives null while the server is still at it. */
const coverageSchema = z.union([
  z.object({ status: z.literal('processing') }).transform(() => null),
  z.object({ status: z.literal('failure'), data: z.object({ cause: z.string() }) }).transform(({ data }) => ({ error: data.cause })),
  z
    .object({
      status: z.literal('success'),
      data: z.object({
        eligible: z.boolean(),
        insurance: insuranceSchema,
        message: z.union([z.string(), nothing]),
        secondary_insurance_eligible: z.union([z.literal(true), nothing]),
      }),
    })
    .transform(({ data }) => ({
      supported: { primary: data.message !== 'company_not_available' },
      insurance: { primary: data.insurance },
      eligibility: { primary: data.eligible, secondary: data.secondary_insurance_eligible === true },
    })),
  z
    .object({ status: z.literal('success'), data: z.object({ message: z.string(), eligible: z.never().optional() }) })
    .transform(({ data }) => ({ error: data.message })),
]);

async function readCoverage(answer: Answer): Promise<CoverageResult | null> {
  const isDown = answer.status >= 500;
  const body = await decodeJSON(answer).catch((error: unknown) => {
    if (!isDown) throw error;
  });
  if (z.object({ data: z.literal('internal error') }).safeParse(body).success)
    throw new UnexpectedStatus(500, StatusCode.OK, answer.request);
  if (isDown) return null;
  const result = coverageSchema.safeParse(body);
  if (!result.success) throw new UnexpectedResponse('bad async_results data', result.error);
  return result.data;
}
