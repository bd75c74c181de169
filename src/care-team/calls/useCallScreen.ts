import { useEffect, useEffectEvent, useState } from 'react';

import { useAppState } from '@/core/device/useAppState';
import { useWhileOpen } from '@/core/useWhileOpen';
import { permissions } from '@/platform/permissions';
import type { PermissionName, PermissionStatus } from '@/platform/permissions/types';

/** How far the patient's side of an answered call has got. */
export enum CallScreenState {
  WAITING_FOR_PERMISSIONS,
  CONNECTING,
  CONNECTED,
}

interface CallScreen {
  needs: PermissionName[];
  connect: () => Promise<void>;
  /** Not called once the screen has closed. */
  onFailed: (error: unknown) => void;
}

/** Whether a permission is missing. Patients without a camera or microphone ("unavailable") can still join. */
const isMissing = (answers: readonly PermissionStatus[]) => answers.includes('denied') || answers.includes('blocked');

/** Connects the call once the patient has allowed what it needs, also when that happens in the system settings. */
export function useCallScreen({ needs, connect, onFailed }: CallScreen): CallScreenState {
  const whileOpen = useWhileOpen();
  const [state, setState] = useState(CallScreenState.CONNECTING);

  const begin = useEffectEvent(async () => {
    try {
      const answers = await whileOpen(permissions.request(needs));
      if (!answers) return undefined;
      if (isMissing(answers)) return CallScreenState.WAITING_FOR_PERMISSIONS;
      await whileOpen(connect());
      return CallScreenState.CONNECTED;
    } catch (error) {
      onFailed(error);
      return undefined;
    }
  });
  useEffect(() => {
    if (state === CallScreenState.CONNECTING) void begin().then(reached => reached !== undefined && setState(reached));
  }, [state]);

  useAppState(isActive => {
    if (isActive && state === CallScreenState.WAITING_FOR_PERMISSIONS) setState(CallScreenState.CONNECTING);
  });

  // In browsers permissions change while the page stays in view, so that `useAppState` does not notice.
  const look = useEffectEvent(async () => {
    const answers = await permissions.check(needs);
    if (!isMissing(answers)) setState(now => (now === CallScreenState.WAITING_FOR_PERMISSIONS ? CallScreenState.CONNECTING : now));
  });
  useEffect(() => {
    if (state !== CallScreenState.WAITING_FOR_PERMISSIONS) return;
    const timer = setInterval(() => void look().catch(() => {}), 1000);
    return () => clearInterval(timer);
  }, [state]);
  return state;
}
