import { z } from 'zod';

import type { Locale } from '@/localisation/locales';

import { WrappedError } from '../errors';
import { schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { reportError } from '../telemetry/trace';
import { commonActivitySchema, listSchemas, type CurrentActivities } from './activity';

export class ActivityValidationError extends WrappedError {
  constructor(message: string) {
    super('ActivityValidationError', message);
  }
}

/** A list whose unusable items are dropped and reported; an item without the common fields fails the whole answer. */
const usableItems = <T extends z.ZodType>(item: T) =>
  z.array(z.unknown()).transform((items, context) =>
    items.flatMap((candidate, index): z.output<T>[] => {
      const parsed = item.safeParse(candidate);
      if (parsed.success) return [parsed.data];
      const known = commonActivitySchema.safeParse(candidate);
      if (known.success) reportError(new ActivityValidationError(`Unsupported activity received: ${known.data.type}`), 'warn');
      else context.addIssue({ code: 'custom', message: 'not an activity', path: [index] });
      return [];
    }),
  );

const currentActivitiesSchema: z.ZodType<CurrentActivities> = z.object({
  activities: usableItems(listSchemas.activities),
  yesterdays_exercises: usableItems(listSchemas.yesterdays_exercises),
  todays_exercises: usableItems(listSchemas.todays_exercises),
  health_questionnaires: usableItems(listSchemas.health_questionnaires),
});

/** `now` is the patient's local time with its offset. The server expects its plus sign as it is, so the query is not encoded. */
export const getActivities = (api: Api, patientId: number, now: string, locale: Locale) =>
  api(
    `${path`patients/${patientId}`}/activities/current?locale=${locale}&now=${now}`,
    { method: 'GET' },
    schemaResponseHandler(currentActivitiesSchema),
  );
