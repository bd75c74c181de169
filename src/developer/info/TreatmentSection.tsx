import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';
import { showAlert } from '@/platform/alert';

import { DebugSection } from '../parts/DebugSection';
import { consumeAllCareEvents, moveToExplore, setFeatureflag } from '../patients/testSupport';
import { ServerAction } from './ServerAction';

/** Gets the patient ready for the change to another joint. */
export function TreatmentSection() {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const { id } = useUser();

  async function move(call: Promise<unknown>, done: string) {
    await call;
    await refreshUser(api);
    showAlert(done);
  }

  return (
    <DebugSection title="Treatment Switch">
      <ServerAction
        title="Enable treatment switching"
        description="user should be enabled to treatment switching to see Treatment Plan card in My page"
        act={() => move(setFeatureflag(api, id, 'TREATMENT_SWITCHING_ENABLED'), 'Treatment switching is enabled!')}
      />
      <ServerAction
        title="Move to Explore"
        description="Puts the user in Explore state"
        act={() => move(moveToExplore(api, id), 'User moved to Explore!')}
      />
      <ServerAction
        title="Consume all care events"
        description="consume all care events for the user"
        act={() => move(consumeAllCareEvents(api, id), 'All care events has been consumed!')}
      />
    </DebugSection>
  );
}
