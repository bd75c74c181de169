import { z } from 'zod';

import { AssertStatus, assertSuccess, parseJSON, StatusCode } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';
import { withoutSeparators } from '@/design-system/validators/phoneNumber';

const text = z
  .string()
  .nullish()
  .transform(value => value ?? null);
const contactSchema = z.object({ first_name: text, last_name: text, phone_number: text });
export type UsDoctorContactInfo = z.output<typeof contactSchema>;

type Complete<T> = { [Name in keyof T]: NonNullable<T[Name]> };
export const isCompleteUsDoctorContactInfo = (contact: UsDoctorContactInfo): contact is Complete<UsDoctorContactInfo> =>
  Object.values(contact).every(value => value !== null);

const address = (patientId: number) => path`patients/${patientId}/us_doctor_contact_info`;

/** The doctor whom the service asks for the referral; null when none is stored. */
export const fetchUSDoctorContactInfo = (api: Api, patientId: number): Promise<UsDoctorContactInfo | null> =>
  api(address(patientId), { method: 'GET' }, async answer =>
    answer.status === StatusCode.NotFound ? null : parseJSON(answer, contactSchema, assertSuccess),
  );

export const submitDoctorInfo = (api: Api, patientId: number, firstName: string, lastName: string, phoneNumber: string) =>
  api(
    address(patientId),
    { method: 'PUT', body: { first_name: firstName, last_name: lastName, phone_number: withoutSeparators(phoneNumber) } },
    AssertStatus.OK,
  );
