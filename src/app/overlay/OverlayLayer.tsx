import { Toasts } from '@/design-system/dialogs/Toasts';
import { DebugBar } from '@/developer/routes';
import { setting } from '@/platform/settings';
import { TopLayer } from '@/platform/topLayer';

import { CallLayer } from './CallLayer';

/** What shows above whatever screen stands. Each part places itself, and draws nothing while it has nothing to tell; the last lies on top. */
export const OverlayLayer = () => (
  <TopLayer>
    <Toasts />
    <CallLayer />
    {setting('DEBUG_INFO') && <DebugBar />}
  </TopLayer>
);
