import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { z } from 'zod';

import { customerMessaging } from '@/platform/customerMessaging';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { push } from '@/platform/push';

import { NetworkError, WrappedError } from '../errors';
import { namedContext, useRequiredContext } from '../root/contexts';
import { AssertStatus, schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { useApi } from '../server/useApi';
import { useGetStorageValue, useSetStorageValue } from '../storage/hooks';
import { getStorageValue } from '../storage/storage';
import analytics, { AnalyticEvents } from '../telemetry/analytics';
import { reportError, trace } from '../telemetry/trace';
import { useUser } from '../user/useUser';

export class UsePushServiceError extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('UsePushServiceError', message, cause);
  }
}

export interface PushService {
  shouldRequestPermission: boolean;
  requestPermission(): Promise<void>;
  declineNotifications(): Promise<void>;
  removeToken(): Promise<void>;
  /** Registers the device once more, for a patient who stays signed in after all. */
  restoreToken(): void;
}

export const PushServiceContext = namedContext<PushService | null>('PushServiceContext', null);
export const usePushService = () => useRequiredContext(PushServiceContext);

const registrationSchema = z.object({ token: z.object({ id: z.number() }) }).transform(({ token }) => token.id);

export const saveToken = (api: Api, userId: number, token: string, is_apns_token = false) =>
  api(
    path`users/${userId}/push_notification_tokens`,
    { method: 'POST', body: { token, is_apns_token, platform: Platform.OS } },
    schemaResponseHandler(registrationSchema),
  );

const deleteToken = (api: Api, id: number) => api(path`push_notification_tokens/${id}`, { method: 'DELETE' }, AssertStatus.OK);

/** Ends this device's registration, so that a signed-out phone gets none of the patient's messages. Never fails. */
export async function removePushToken(api: Api, onError: (error: unknown) => void) {
  try {
    const id = await getStorageValue('PUSH_TOKEN_ID');
    if (id !== undefined) await deleteToken(api, id);
  } catch (error) {
    onError(error);
  }
}

async function getMessagingToken() {
  trace('push', 'getting token');
  try {
    return await push.getToken();
  } catch (error) {
    throw new NetworkError('getting the messaging token failed', error);
  }
}

/** Registers the device for the patient's messages, and asks for the right to show them. */
export function usePushServiceProvider(): PushService {
  const { api, escalateError } = useApi();
  const { id: userId } = useUser();
  const { data: savedTokenId, isLoading } = useGetStorageValue('PUSH_TOKEN_ID');
  const { mutateAsync: storeTokenId } = useSetStorageValue('PUSH_TOKEN_ID');
  const { data: alreadyAsked } = useGetStorageValue('ASKED_NOTIFICATION_PERMISSION');
  const { mutateAsync: storeAsked } = useSetStorageValue('ASKED_NOTIFICATION_PERMISSION');
  const [status, setStatus] = useState<PermissionStatus>();
  const [restored, setRestored] = useState(0);

  function subscribeAtMessaging() {
    customerMessaging.changeUser(String(userId));
    customerMessaging.setPushSubscription('optedin');
  }

  const storeToken = useEffectEvent(async () => {
    trace('push', 'storeToken called', 'debug');
    if (isLoading) return;
    let pushTokenId: number | undefined;
    try {
      subscribeAtMessaging();
      pushTokenId = await saveToken(api, userId, await getMessagingToken());
      trace('push', 'saved token', 'debug', { pushTokenId });
      if (typeof savedTokenId === 'number' && savedTokenId !== pushTokenId) {
        trace('push', 'deleting token', 'debug', { savedPushTokenId: savedTokenId });
        await deleteToken(api, savedTokenId);
      }
    } catch (error) {
      escalateError(error, null);
    }
    // The new registration counts even when the old one could not be removed.
    if (pushTokenId !== undefined) await storeTokenId(pushTokenId).catch(() => {}); // the storage has reported it
  });

  useEffect(() => {
    trace('push', 'storeToken');
    void storeToken();
  }, [isLoading, restored]);

  useEffect(() => {
    let unsubscribe = () => {};
    let gone = false;
    const listen = () => {
      if (gone) return;
      unsubscribe = push.onTokenChange(() => {
        trace('push', 'onTokenRefresh', 'debug');
        void storeToken();
      });
    };
    permissions
      .check(['notifications'])
      .then(([found]) => setStatus(found))
      .catch((error: unknown) => reportError(new UsePushServiceError('checkNotifications', error)))
      .finally(listen);
    return () => {
      gone = true;
      unsubscribe();
    };
  }, []);

  /** Whoever waits for it finds `shouldRequestPermission` answered. */
  const rememberAsked = () => storeAsked(true).catch(() => {}); // the storage has reported it

  return {
    shouldRequestPermission: status === 'denied' && alreadyAsked === false, // not before the stored answer has been read

    async requestPermission() {
      try {
        const [answer] = await permissions.request(['notifications']);
        if (answer === 'granted') {
          analytics.track(AnalyticEvents.ONBOARDING.PUSH_OPT_IN);
          subscribeAtMessaging();
        }
        setStatus(answer);
      } catch (error) {
        reportError(new UsePushServiceError('requestNotifications', error));
      }
      await rememberAsked();
    },

    async declineNotifications() {
      analytics.track(AnalyticEvents.ONBOARDING.PUSH_OPT_OUT);
      await rememberAsked();
    },

    removeToken: () => removePushToken(api, error => escalateError(error, null)),
    restoreToken: () => setRestored(times => times + 1),
  };
}
