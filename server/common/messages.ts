import type { StoredMessage } from '../data/records.ts';
import type { Account } from './account.ts';
import { now } from './dates.ts';

/** Puts a message first in the conversation. */
export function addMessage(account: Account, newId: () => number, type: string, more: Partial<StoredMessage> = {}) {
  const message: StoredMessage = { id: newId(), type, created_at: now(), read_at: null, fromPatient: false, body: null, ...more };
  account.messages.unshift(message);
  return message;
}
