import { lazy, Suspense, type ComponentType } from 'react';

import { useShowDeveloperTools } from '@/core/device/useShowDeveloperTools';
import { useGetStorageValue } from '@/core/storage/hooks';
import { reportError } from '@/core/telemetry/trace';

import { useDebugTimeTravel } from './today/useDebugTimeTravel';

/** A tool on a screen for patients. Its code is fetched when it is first drawn. If that fails, the screen shows without the tool. */
function tool(load: () => Promise<{ default: ComponentType }>) {
  const Tool = lazy(() =>
    load().catch((error: unknown) => {
      reportError(error, 'warn');
      return { default: () => null };
    }),
  );
  return (
    <Suspense fallback={null}>
      <Tool />
    </Suspense>
  );
}

const debugBar = tool(() => import('./bar/DebugBar'));
const timeTravel = tool(() => import('./today/TimeTravelButtons'));
const patientInfo = tool(() => import('./today/DebugPatientInfoButton'));
const treatmentSwitch = tool(() => import('./patients/TSSkipHealthQuestionnaire'));

/** Over every screen. */
export function DebugBar() {
  const { data: isOn } = useGetStorageValue('SHOW_DEVELOPER_TOOLS');
  return isOn === true && debugBar;
}

/** Over the head of Today. */
export function TodayTools() {
  const canTravel = useDebugTimeTravel();
  const showsTools = useShowDeveloperTools();
  return (
    <>
      {canTravel && timeTravel}
      {showsTools && patientInfo}
    </>
  );
}

/** Below the button that changes the treatment. */
export const TSSkipHealthQuestionnaire = () => useShowDeveloperTools() && treatmentSwitch;
