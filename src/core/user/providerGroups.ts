import { z } from 'zod';

import { assertRead, assertSuccess, parseJSON, StatusCode } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';

const providerGroupsSchema = z.array(z.object({ id: z.number(), name: z.string() }));
const providerGroupProfileSchema = z.object({ patient_id: z.number(), us_provider_group_clinic: z.object({ name: z.string() }).nullish() });

export type ProviderGroup = z.output<typeof providerGroupsSchema>[number];
export type ProviderGroupProfile = z.output<typeof providerGroupProfileSchema>;

/** The primary-care clinics offered to a US patient. */
export const providerGroups = (api: Api, patientId: number) =>
  api('us_provider_group_clinics', { method: 'GET', query: { patient_id: patientId } }, answer =>
    parseJSON(answer, providerGroupsSchema, assertRead),
  );

export const addProviderGroupIntoUser = (api: Api, patientId: number, groupId: number) =>
  api(path`patients/${patientId}/us_provider_group_clinic`, { method: 'PUT', body: { us_provider_group_id: groupId } }, assertSuccess);

/** The clinic that the patient belongs to, if any. */
export const providerGroupProfile = (api: Api, patientId: number): Promise<ProviderGroupProfile | null> =>
  api(path`patients/${patientId}/us_provider_group_profile`, { method: 'GET' }, async answer =>
    answer.status === StatusCode.NotFound ? null : parseJSON(answer, providerGroupProfileSchema, assertRead),
  );
