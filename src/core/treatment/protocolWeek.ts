import { useQuery, type QueryClient } from '@tanstack/react-query';
import { z } from 'zod';

import { useToday } from '../device/useToday';
import { schemaResponseHandler } from '../server/answers';
import { path } from '../server/path';
import { useApi } from '../server/useApi';
import { useUser } from '../user/useUser';

const currentProtocolWeekSchema = z.object({
  id: z.number(),
  /** 0 is the introduction week before week 1. */
  week_number: z.number(),
  start_date: z.string(),
});
export type CurrentProtocolWeek = z.infer<typeof currentProtocolWeekSchema>;

export const CurrentProtocolWeekKey = 'currentProtocolWeek';

export function useCurrentProtocolWeek({ enabled = true } = {}) {
  const { api } = useApi();
  const { id } = useUser();
  return useQuery({
    enabled,
    queryKey: [CurrentProtocolWeekKey],
    queryFn: () => api(path`patients/${id}/protocol_weeks/current`, { method: 'GET' }, schemaResponseHandler(currentProtocolWeekSchema)),
  });
}

/** The week if it is known, to be read when something is pressed. Unlike the hook, it does not redraw a component when the week comes. */
export const heldWeek = (client: QueryClient) => client.getQueryData<CurrentProtocolWeek>([CurrentProtocolWeekKey]);

/** Calendar days from the week's first day until today, that day counting as 1. Summer time does not matter. */
export const dayOfTreatment = (startDate: string, today: string) =>
  Math.round((Date.parse(today) - Date.parse(startDate.slice(0, 10))) / 86_400_000) + 1;

export function useCurrentWeekAndDay(week: CurrentProtocolWeek | null | undefined): { currentWeek?: number; currentDay?: number } {
  const today = useToday();
  return week ? { currentWeek: week.week_number, currentDay: dayOfTreatment(week.start_date, today) } : {};
}
