import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAppState } from '@/core/device/useAppState';
import { reportError, trace } from '@/core/telemetry/trace';
import { useUser } from '@/core/user/useUser';
import { push } from '@/platform/push';

import { GroupsUnexpectedError } from './errors';
import { commentsKey, feedKey } from './keys';

const pollInterval = 10_000;

async function arePushed(): Promise<boolean> {
  if (!(await push.isRegistered())) return false;
  return push.getToken().then(Boolean, () => false);
}

interface Polled {
  isNeeded?: boolean;
  /** The breadcrumbs that mark the beginning and the end. */
  begin: string;
  end: string;
}

/** How often to ask for new posts and comments: not at all on devices that receive push messages. */
export function usePollInterval({ isNeeded = true, begin, end }: Polled): number | false {
  const [isPolling, setIsPolling] = useState(false);
  useAppState(async () => {
    try {
      const polls = !(await arePushed());
      trace('groups', `Groups is being refreshed with ${polls ? 'polling' : 'push notifications'}`);
      setIsPolling(polls);
    } catch (error) {
      reportError(new GroupsUnexpectedError('Refresh error', error));
    }
  }, true);
  const isOn = isPolling && isNeeded;
  useEffect(() => {
    if (!isOn) return;
    trace('groups', begin);
    return () => trace('groups', end);
  }, [isOn, begin, end]);
  return isOn && pollInterval;
}

/** A push message that arrives while the app is in front brings feed and comments up to date. */
export function useGroupMessages() {
  const client = useQueryClient();
  const { id } = useUser();
  useEffect(() => {
    trace('groups', 'Subscribing to groups push notifications');
    const stop = push.onMessage(({ data }) => {
      if (data.type !== 'groups') return;
      trace('groups', 'Received groups push notifications, refreshing');
      for (const queryKey of [feedKey(id), commentsKey(id)]) void client.invalidateQueries({ queryKey });
    });
    return () => {
      trace('groups', 'Unsubscribing to groups push notifications');
      stop();
    };
  }, [client, id]);
}
