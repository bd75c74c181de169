import { useState } from 'react';

import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';

import { reportError } from '../telemetry/trace';
import { useAppState } from './useAppState';

/** A status that is not known yet counts as permitted: nothing is offered before it is known to be missing. */
export const hasNotificationPermission = (status: PermissionStatus | null) => status !== 'blocked' && status !== 'denied';
/** When blocked, only the system settings help. */
export const canRequestPermission = (status: PermissionStatus | null) => status === 'denied';

/** The notification permission, read again whenever the patient comes back, perhaps from the system settings. */
export function useNotificationPermission() {
  const [status, setStatus] = useState<PermissionStatus | null>(null);

  useAppState(isActive => {
    if (!isActive) return;
    permissions.check(['notifications']).then(
      ([read]) => read && setStatus(read),
      (error: unknown) => reportError(error, 'warn'),
    );
  }, true);

  return [status, setStatus] as const;
}
