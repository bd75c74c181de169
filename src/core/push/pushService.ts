import { useEffect, useEffectEvent, useState } from 'react';

import { customerMessaging } from '@/platform/customerMessaging';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { push } from '@/platform/push';

import { WrappedError } from '../errors';
import { namedContext, useRequiredContext } from '../root/contexts';
import { useApi } from '../server/useApi';
import { useGetStorageValue, useSetStorageValue } from '../storage/hooks';
import analytics, { AnalyticEvents } from '../telemetry/analytics';
import { reportError, trace } from '../telemetry/trace';
import { useUser } from '../user/useUser';
import { registerDevice } from './registration';

export class UsePushServiceError extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('UsePushServiceError', message, cause);
  }
}

export interface PushService {
  shouldRequestPermission: boolean;
  requestPermission(): Promise<void>;
  declineNotifications(): Promise<void>;
}

export const PushServiceContext = namedContext<PushService | null>('PushServiceContext', null);
export const usePushService = () => useRequiredContext(PushServiceContext);

/** Registers the device for the patient's messages, and asks for the right to show them. */
export function usePushServiceProvider(): PushService {
  const { api, escalateError } = useApi();
  const { id: userId } = useUser();
  const { data: alreadyAsked } = useGetStorageValue('ASKED_NOTIFICATION_PERMISSION');
  const { mutateAsync: storeAsked } = useSetStorageValue('ASKED_NOTIFICATION_PERMISSION');
  const [status, setStatus] = useState<PermissionStatus>();

  function subscribeAtMessaging() {
    customerMessaging.changeUser(String(userId));
    customerMessaging.setPushSubscription('optedin');
  }

  const register = useEffectEvent(async () => {
    trace('push', 'storeToken called');
    try {
      subscribeAtMessaging();
      await registerDevice(api, userId);
    } catch (error) {
      escalateError(error, null);
    }
  });

  useEffect(() => {
    trace('push', 'storeToken');
    void register();
  }, []);

  useEffect(() => {
    let unsubscribe = () => {};
    let gone = false;
    const listen = () => {
      if (gone) return;
      unsubscribe = push.onTokenChange(() => {
        trace('push', 'onTokenRefresh', 'debug');
        void register();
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

  /** Resolves once `shouldRequestPermission` is false. */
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
  };
}
