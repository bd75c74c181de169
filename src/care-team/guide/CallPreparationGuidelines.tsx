import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { canRequestPermission, hasNotificationPermission, useNotificationPermission } from '@/core/device/useNotificationPermission';
import { push } from '@/core/navigation/go';
import { usePushService } from '@/core/push/pushService';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { GuideModal } from '@/design-system/guided/GuideModal';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { openSettings } from '@/design-system/links/linking';
import { red } from '@/design-system/tokens/colors';
import type { TranslationKey } from '@/localisation/textKeys';
import { permissions } from '@/platform/permissions';
import type { PermissionName, PermissionStatus } from '@/platform/permissions/types';

import type { CallPreparationGuidelinesProps } from '../routes';
import { guidePages, neededPermissions } from './guidePages';

const events = AnalyticEvents.CALL_PREPARATION_GUIDE;

const isMissing = (status: PermissionStatus) => status === 'denied' || status === 'blocked';

/** What the patient has to change in the system settings. */
function settingsText(blocked: readonly PermissionName[]): TranslationKey {
  if (!blocked.includes('camera')) return 'TRANSLATION.CALL_PREP_GUIDE.GO_TO_SETTINGS_BODY_MIC';
  return blocked.includes('microphone')
    ? 'TRANSLATION.CALL_PREP_GUIDE.GO_TO_SETTINGS_BODY_MIC_CAM'
    : 'TRANSLATION.CALL_PREP_GUIDE.GO_TO_SETTINGS_BODY_CAM';
}

/** Gets patients ready for a call, and asks for what it needs: without notifications and a microphone no call can reach them. */
export default function CallPreparationGuidelines({ callType, onFinish }: CallPreparationGuidelinesProps) {
  const navigation = useNavigation();
  const { escalateError } = useApi();
  const { requestPermission } = usePushService();
  const [notifications] = useNotificationPermission();
  const [asksForCall, setAsksForCall] = useState<boolean>();
  const needed = neededPermissions[callType];
  const mayNotify = hasNotificationPermission(notifications);

  useEffect(() => {
    permissions.check(needed).then(
      statuses => setAsksForCall(statuses.some(isMissing)),
      (error: unknown) => {
        reportError(error, 'warn');
        setAsksForCall(true);
      },
    );
  }, [needed]);
  // Whoever is asked for notifications also gets the page about the microphone. It stays even if notifications are allowed meanwhile.
  if (asksForCall === false && !mayNotify && needed.length > 0) setAsksForCall(true);

  interface Warning {
    header: TranslationKey;
    message: TranslationKey;
    settings: TranslationKey;
    dismiss: TranslationKey;
  }
  /** Lies above the guide, which moves on below it. */
  const warn = ({ header, message, settings, dismiss }: Warning) =>
    push(navigation, 'GenericDialog', {
      component: () => (
        <GenericDialog
          iconCenter={<ExclamationIcon />}
          headerColor={red._10}
          translateHeader={header}
          translateMessage={message}
          buttonsStyle={{ flexDirection: 'column' }}
          buttons={[{ translateLabel: settings, onPress: () => openSettings().catch(escalateError) }, { translateLabel: dismiss }]}
        />
      ),
    });
  const sendToSettings = (message: TranslationKey) =>
    warn({
      header: 'TRANSLATION.CALL_PREP_GUIDE.GO_TO_SETTINGS',
      message,
      settings: 'TRANSLATION.CALL_PREP_GUIDE.GO_TO_SETTINGS_BUTTON',
      dismiss: 'TRANSLATION.CALL_PREP_GUIDE.DO_NOT_ALLOW',
    });

  const access_type = callType === 'video' ? 'cam_mic' : 'mic';
  const callPermissions = {
    async allow() {
      const statuses = await permissions.check(needed);
      analytics.track(events.PERMISSIONS_GIVEN, { access_type });
      const blocked = needed.filter((_name, index) => statuses[index] === 'blocked');
      if (blocked.length > 0) sendToSettings(settingsText(blocked));
      else await permissions.request(needed);
    },
    decline: () => analytics.track(events.PERMISSIONS_DENIED, { access_type }),
  };
  const notificationPermission = {
    async allow() {
      analytics.track(events.PERMISSIONS_GIVEN, { access_type: 'push' });
      if (canRequestPermission(notifications)) await requestPermission();
      else sendToSettings('TRANSLATION.CALL_PREP_GUIDE.GO_TO_SETTINGS_BODY');
    },
    decline() {
      analytics.track(events.PERMISSIONS_DENIED, { access_type: 'push' });
      warn({
        header: 'TRANSLATION.REQUEST_NOTIFICATION_MODAL.WARNING_HEADER',
        message: 'TRANSLATION.REQUEST_NOTIFICATION_MODAL.WARNING_BODY',
        settings: 'TRANSLATION.REQUEST_NOTIFICATION_MODAL.WARNING_CTA_BUTTON',
        dismiss: 'TRANSLATION.REQUEST_NOTIFICATION_MODAL.WARNING_DISMISS_BUTTON',
      });
    },
  };

  return (
    <GuideModal
      modalPages={guidePages({
        callType,
        isKnown: asksForCall !== undefined,
        callPermissions: asksForCall ? callPermissions : undefined,
        notificationPermission: mayNotify ? undefined : notificationPermission,
      })}
      onFinish={onFinish}
      analyticsScreenName={events.INITIATED}
      analyticsClosedName={events.CLOSED}
      analyticsFinishedName={events.FINISHED}
      analyticsExtra={{ call_type: callType }}
    />
  );
}
