import { Platform } from 'react-native';
import { z } from 'zod';

import { push } from '@/platform/push';
import { within } from '@/platform/within';

import { NetworkError } from '../errors';
import { AssertStatus, schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { getStorageValue, removeStorageValue, setStorageValue } from '../storage/storage';
import { reportError, trace } from '../telemetry/trace';

const longestWait = 3000;

const registrationSchema = z.object({ token: z.object({ id: z.number() }) }).transform(({ token }) => token.id);

export const saveToken = (api: Api, userId: number, token: string, is_apns_token = false) =>
  api(
    path`users/${userId}/push_notification_tokens`,
    { method: 'POST', body: { token, is_apns_token, platform: Platform.OS } },
    schemaResponseHandler(registrationSchema),
  );

const deleteToken = (api: Api, id: number) => api(path`push_notification_tokens/${id}`, { method: 'DELETE' }, AssertStatus.OK);

async function getMessagingToken() {
  trace('push', 'getting token');
  try {
    return await push.getToken();
  } catch (error) {
    throw new NetworkError('getting the messaging token failed', error);
  }
}

/** The last removal, which may still be under way: coming late, it would undo a new registration of the same device. */
let removal: Promise<void> = Promise.resolve();

/** Lets the service send the patient's messages to this device, in place of its last registration. */
export async function registerDevice(api: Api, userId: number) {
  await removal.catch(() => {}); // `endRegistration` reports it
  const savedPushTokenId = await getStorageValue('PUSH_TOKEN_ID');
  const pushTokenId = await saveToken(api, userId, await getMessagingToken());
  trace('push', 'saved token', 'debug', { pushTokenId });
  // The new registration counts even when the old one cannot be removed.
  await setStorageValue('PUSH_TOKEN_ID', pushTokenId).catch(() => {}); // the storage has reported it
  if (savedPushTokenId === undefined || savedPushTokenId === pushTokenId) return;
  trace('push', 'deleting token', 'debug', { savedPushTokenId });
  await deleteToken(api, savedPushTokenId);
}

/** Ends what `registerDevice` began. Never fails nor takes long, since it must not keep anybody signed in. */
export async function endRegistration(api: Api) {
  try {
    const id = await getStorageValue('PUSH_TOKEN_ID');
    if (id === undefined) return;
    removal = deleteToken(api, id).then(() => removeStorageValue('PUSH_TOKEN_ID'));
    await within(longestWait, removal);
  } catch (error) {
    reportError(error, 'warn');
  }
}
