import { useNavigation } from '@react-navigation/native';

import { useIsOffline } from '@/core/device/useIsOffline';
import { useShowDeveloperTools } from '@/core/device/useShowDeveloperTools';
import { push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { immediate } from '@/core/timeout';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';

import { useGroup } from '../useGroup';
import { useMembership } from '../useMembership';
import { LeavingReasonDialog } from './LeavingReasonDialog';
import { MenuSheet } from './MenuSheet';
import { SheetButton } from './SheetButton';
import { useConfirmation } from './useConfirmation';

/** What the patient can do about the group as a whole. */
export default function GroupActions() {
  const navigation = useNavigation();
  const { escalateError } = useApi();
  const isOffline = useIsOffline();
  const isForDevelopers = useShowDeveloperTools();
  const { data: group } = useGroup();
  const { leaveGroup, endGroup } = useMembership();
  const close = usePopOwnRoute();
  const ask = useConfirmation(close);

  async function tellOffline() {
    close();
    await immediate();
    push(navigation, 'Error', {
      translateHeader: 'TRANSLATION.OFFLINE.GENERIC_HEADER',
      translateMessage: 'TRANSLATION.OFFLINE.GENERIC_MESSAGE',
    });
  }

  async function askWhy() {
    analytics.track(AnalyticEvents.GROUPS.LEAVE_GROUP_CONFIRMED);
    await immediate();
    push(navigation, 'GenericDialog', {
      analyticsScreenName: 'LeaveGroupFeedbackModal',
      component: () => <LeavingReasonDialog onClose={() => void leaveGroup().catch(escalateError)} />,
    });
  }
  const askToLeave = () =>
    ask({
      analyticsScreenName: 'LeaveGroupModal',
      header: 'TRANSLATION.GROUP_LEAVE_MODAL.BODY',
      confirm: 'TRANSLATION.GROUP_LEAVE_MODAL.LEAVE',
      onConfirm: askWhy,
    });

  async function end() {
    close();
    if (group) await endGroup(group.groupId).catch(escalateError);
  }

  return (
    <MenuSheet label="TRANSLATION.GROUP_LEAVE.BUTTON" onClose={close}>
      <SheetButton atTop icon="leave" translate="TRANSLATION.GROUP_LEAVE.BUTTON" onPress={isOffline ? tellOffline : askToLeave} />
      {isForDevelopers && (
        <SheetButton icon="leave" onPress={isOffline ? tellOffline : end}>
          End group
        </SheetButton>
      )}
    </MenuSheet>
  );
}
