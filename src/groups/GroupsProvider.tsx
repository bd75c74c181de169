import { useEffect, useEffectEvent, useMemo, useRef, useState, type ReactNode } from 'react';

import { useFeatureFlags } from '@/core/config/featureFlags';
import type { GroupsPushNotificationAction } from '@/core/navigation/routes';
import { useAppConfig } from '@/core/root/contexts';
import { useGetStorageValue, useSetStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useCurrentProtocolWeek } from '@/core/treatment/protocolWeek';
import { isInCustomTreatment } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { device } from '@/platform/device';

import { groupsOf, isReleased } from './groupsRules';
import { GroupsContext } from './queries';
import { useGroup } from './useGroup';

/** Knows for the whole signed-in app where the patient stands with groups. */
export function GroupsProvider({ children }: { children: ReactNode }) {
  const user = useUser();
  const { market } = useAppConfig();
  const { getFeatureFlag } = useFeatureFlags();
  const { data: protocolWeek } = useCurrentProtocolWeek({ enabled: isInCustomTreatment(user) });
  const { data: held } = useGroup(group => group?.state ?? null);
  const [isThanking, setThanking] = useState(false);
  const [wanted, setWanted] = useState<GroupsPushNotificationAction>();
  useStart(held);

  const isIntroduction = protocolWeek?.week_number === 0;
  const lowestVersions = getFeatureFlag('groups_general_availability_for_version_market');
  const released = isReleased(lowestVersions, market, device.version);
  const value = useMemo(
    () => ({ ...groupsOf(user, { released, isIntroduction, held, isThanking }), isThanking, setThanking, wanted, setWanted }),
    [user, released, isIntroduction, held, isThanking, wanted],
  );
  return <GroupsContext value={value}>{children}</GroupsContext>;
}

/** Shows the tab's badge again when the group starts for which the patient was waiting. */
function useStart(held: string | null | undefined) {
  const { data: isViewed } = useGetStorageValue('GROUPS_VIEWED');
  const { mutate: setViewed } = useSetStorageValue('GROUPS_VIEWED');
  const before = useRef(held);
  const tell = useEffectEvent(() => {
    if (before.current === 'pending' && held === 'ongoing') {
      analytics.track(AnalyticEvents.GROUPS.JOINED_GROUP);
      if (isViewed) setViewed(false);
    }
    before.current = held;
  });
  useEffect(() => tell(), [held]);
}
