import { AssertStatus, schemaResponseHandler } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { path } from '@/core/server/path';

import { chatPage } from './message';

interface PageQuery {
  limit: number;
  /** Gives what is older than the message with this id. */
  before?: number;
}

/** Newest first. */
export function getChatMessages(api: Api, userId: number, page: PageQuery) {
  const query = Object.entries(page).map(([key, value]) => `page[${key}]=${value}`);
  return api(`${path`users/${userId}/conversations`}?${query.join('&')}`, { method: 'GET' }, schemaResponseHandler(chatPage));
}

/** Without an id there is nothing to mark. */
export async function readMessage(api: Api, id: number | null) {
  if (id !== null) await api(path`messages/${id}/read`, { method: 'PUT' }, AssertStatus.OK);
}

export const sendMessage = (api: Api, to: number, body: string) => api('messages', { method: 'POST', body: { to, body } }, AssertStatus.OK);
