import { listSchemas } from '@/core/activities/activity';

import { activityRecord } from '../server/common/plan.ts';
import type { playServer } from './playServer';

type Planned = ReturnType<(typeof listSchemas)['activities']['parse']>;

/** What the plan of a seeded patient holds of this type, as the app receives it. */
export function plannedActivity<T extends Planned['type']>(server: ReturnType<typeof playServer>, patient: string, type: T) {
  const item = server.world.byEmail(`${patient}@example.com`)?.plan.items.find(planned => planned.type === type);
  if (!item) throw new Error(`${patient} has no ${type}`);
  return listSchemas.activities.parse(activityRecord(item, 'sv', 'http://localhost:3000')) as Planned & { type: T };
}
