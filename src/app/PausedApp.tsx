import { Activity, type PropsWithChildren } from 'react';

/** Hides the app during maintenance and lets it rest. It keeps all that it holds: the patient goes on where they were. */
export const PausedApp = ({ isPaused, children }: PropsWithChildren<{ isPaused: boolean }>) => (
  <Activity mode={isPaused ? 'hidden' : 'visible'}>{children}</Activity>
);
