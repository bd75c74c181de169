import { z } from 'zod';

import type { Api } from '../server/api';
import { schemaResponseHandler } from '../server/answers';
import { path } from '../server/path';

const picture = z.string().nullable();

export const appointmentSchema = z.object({
  id: z.number(),
  address: z.string().nullable(),
  mode: z.enum(['digital', 'physical']).nullable(),
  medium: z.enum(['voice', 'phone', 'video', 'face_to_face']),
  purpose: z.enum(['follow_up', 'kick_off', 'general', 'discharge_call']),
  start_time: z.string(),
  end_time: z.string(),
  state: z.string().nullable(),
  /** The patient's fee in minor units; null or 0 means none. */
  cents: z.number().nullable(),
  currency: z.string().nullable(),
  health_care_professional_id: z.number(),
  health_care_professional_full_name: z.string(),
  health_care_provider_service_id: z.number().nullable(),
  health_care_service_name: z.string().nullable(),
  payment_method: z.enum(['bank_card', 'on_site', 'exemption_card', 'free', 'none']).nullable(),
  health_care_professional_avatar: z.object({ large: picture, medium: picture, small: picture }).nullable(),
  modify_appointment_url: z.string().nullish(),
});
export type Appointment = z.infer<typeof appointmentSchema>;

export const getAppointmentByID = (api: Api, patientId: number, appointmentId: number) =>
  api(path`patients/${patientId}/appointments/${appointmentId}`, { method: 'GET' }, schemaResponseHandler(appointmentSchema), 'v2');
