import { useState } from 'react';

import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import type { UserUpdate } from '@/core/user/requests';
import { useUser } from '@/core/user/useUser';

type Reminder = 'daily_email' | 'daily_push' | 'groups_push';

/** A switch that is saved at once. It shows the new state while saving, and the stored one again if that fails. */
export function useReminderSwitch(type: Reminder, stored: boolean, update: (isOn: boolean) => UserUpdate) {
  const { id } = useUser();
  const { api, escalateError } = useApi();
  const { updateUserProperties } = useAppActions();
  const [pending, setPending] = useState<boolean>();

  async function save(isOn: boolean) {
    setPending(isOn);
    try {
      await updateUserProperties(api, id, update(isOn));
      analytics.track(AnalyticEvents.SETTINGS.NOTIFICATION_CHANGED, { setting: isOn ? 'on' : 'off', type });
      analytics.identify(String(id), { [`${type}_enabled`]: isOn });
    } catch (error) {
      escalateError(error);
    }
    setPending(undefined);
  }

  return [pending ?? stored, save] as const;
}
