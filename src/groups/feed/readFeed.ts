import type { QueryClient } from '@tanstack/react-query';

import type { Api } from '@/core/server/api';
import { trace } from '@/core/telemetry/trace';

import { feedKey } from '../keys';
import { getFeed } from '../requests';
import { nextFeed, type GroupFeed } from './feed';

/** Reads the feed of a group. For a patient who comes from another group, all of its posts count as unread. */
export async function readFeed(client: QueryClient, api: Api, patientId: number, groupId: number): Promise<GroupFeed> {
  const held = () => client.getQueryData<GroupFeed>([...feedKey(patientId), groupId]);
  if (!held()) trace('groups', 'initial feed fetch');
  const items = await getFeed(api, patientId, groupId);
  const former = client.getQueriesData<GroupFeed>({ queryKey: feedKey(patientId) }).find(([, feed]) => feed)?.[1];
  return nextFeed(held() ?? former, items);
}
