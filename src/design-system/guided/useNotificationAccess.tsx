import { useNavigation } from '@react-navigation/native';

import { canRequestPermission, hasNotificationPermission, useNotificationPermission } from '@/core/device/useNotificationPermission';
import { AsyncError } from '@/core/errors';
import { push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { permissions } from '@/platform/permissions';

import { openSettings } from '../links/linking';
import { ConfirmationDialog } from './ConfirmationDialog';

/** Whether the device shows the app's notifications, and the way there: the system's question, or its settings. */
export function useNotificationAccess() {
  const navigation = useNavigation();
  const { escalateError } = useApi();
  const [permission, setPermission] = useNotificationPermission();

  const offerSettings = () =>
    push(navigation, 'GenericDialog', {
      analyticsScreenName: AnalyticScreens.NOTIFICATIONS.ACCESS_MODAL,
      component: () => (
        <ConfirmationDialog
          translateHeader="TRANSLATION.NOTIFICATION_ACCESS_MODAL.TITLE"
          translateMessage="TRANSLATION.NOTIFICATION_ACCESS_MODAL.INSTRUCTIONS"
          onDenyLabel="TRANSLATION.NOTIFICATION_ACCESS_MODAL.SKIP"
          onConfirmLabel="TRANSLATION.NOTIFICATION_ACCESS_MODAL.SETTINGS"
          onConfirm={() => openSettings().catch(escalateError)}
          shouldPopOnConfirm
        />
      ),
    });

  /** Gives whether notifications may be shown, once the patient has been asked as far as that is possible. */
  async function request(): Promise<boolean> {
    if (hasNotificationPermission(permission)) return true;
    if (!canRequestPermission(permission)) {
      offerSettings();
      return false;
    }
    try {
      const [answer = 'denied'] = await permissions.request(['notifications']);
      setPermission(answer);
      return hasNotificationPermission(answer);
    } catch (error) {
      // Shows a message. The plain error would count as a mistake of ours, and end in the crash view.
      escalateError(new AsyncError('PermissionError', 'asking for notifications failed', error, false));
      return false;
    }
  }

  return { hasAccess: hasNotificationPermission(permission), request };
}
