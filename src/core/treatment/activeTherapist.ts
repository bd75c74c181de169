import { useQuery } from '@tanstack/react-query';
import { z } from 'zod';

import { AsyncError } from '../errors';
import type { Api } from '../server/api';
import { schemaResponseHandler } from '../server/answers';
import { path } from '../server/path';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';

const address = z.string().nullable();
const activeTherapistSchema = z.object({
  id: z.number(),
  first_name: z.string(),
  last_name: z.string(),
  assignment_role: z.string().nullable(),
  assignment_ended_at: z.string().nullable(),
  bio: z.string().nullable(),
  bio_availability: z.string().nullable(),
  bio_experience: z.string().nullable(),
  bio_outside_the_clinic: z.string().nullable(),
  avatars: z.object({ small: address, medium: address, large: address }).nullable(),
  profession: z.enum(['physical_therapist', 'occupational_therapist', 'speech_therapist', 'wellness_therapist']),
});
export type ActiveTherapist = z.infer<typeof activeTherapistSchema>;

/** A substitute stands in for the main physiotherapist for as long as the substitution lasts. */
function selectActiveTherapist(therapists: ActiveTherapist[]): ActiveTherapist {
  const assigned = therapists.filter(({ assignment_ended_at }) => assignment_ended_at === null);
  const withRole = (role: string) => assigned.find(({ assignment_role }) => assignment_role === role);
  const active = withRole('substitute_therapist') ?? withRole('main_therapist');
  if (!active) throw new AsyncError('AssertionError', 'No active therapist could be found!!', undefined, false);
  return active;
}

export const fetchActiveTherapist = async (api: Api, patientId: number) =>
  selectActiveTherapist(
    await api(path`patients/${patientId}/therapists`, { method: 'GET' }, schemaResponseHandler(z.array(activeTherapistSchema))),
  );

export function useActiveTherapistQuery({ enabled = true } = {}) {
  const { api } = useApi();
  const { id, patient_profile } = useUser();
  const { therapist_id } = patient_profile;
  return useQuery({
    queryKey: ['activeTherapist', id, therapist_id], // a call may bring another one
    queryFn: () => fetchActiveTherapist(api, id),
    enabled: enabled && Boolean(therapist_id),
  });
}
