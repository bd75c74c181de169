import { useQuery } from '@tanstack/react-query';
import { z } from 'zod';

import { schemaResponseHandler } from '../server/answers';
import { path } from '../server/path';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';
import { appointmentSchema } from './appointment';

export const CURRENT_APPOINTMENT_QUERY_KEY = 'currentAppointments';
const listHandler = schemaResponseHandler(z.array(appointmentSchema));

export function useCurrentAppointments() {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({
    queryKey: [CURRENT_APPOINTMENT_QUERY_KEY],
    queryFn: () => api(path`patients/${id}/appointments/current`, { method: 'GET' }, listHandler),
  });
}

export function usePreviousAppointments() {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({
    queryKey: ['previousAppointments'],
    queryFn: () => api(path`patients/${id}/appointments/past`, { method: 'GET' }, listHandler, 'v2'),
  });
}
