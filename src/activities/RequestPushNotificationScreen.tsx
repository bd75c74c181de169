import { useNavigation } from '@react-navigation/native';

import picture from '@/assets/images/activities/notification-request.svg';
import { go, push } from '@/core/navigation/go';
import { usePushService } from '@/core/push/pushService';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { NotificationScreen } from '@/design-system/dialogs/NotificationScreen';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { red } from '@/design-system/tokens/colors';

/** Explains why notifications matter before the system asks: without them no call from the physiotherapist gets through. */
export default function RequestPushNotificationScreen() {
  const navigation = useNavigation();
  const { requestPermission, declineNotifications } = usePushService();

  async function allowNotifications() {
    await requestPermission();
    go(navigation, 'Home');
  }
  async function decline() {
    await declineNotifications();
    go(navigation, 'Home');
  }

  const askAgain = () =>
    push(navigation, 'GenericDialog', {
      component: () => (
        <GenericDialog
          iconCenter={<ExclamationIcon />}
          headerColor={red._10}
          translateHeader="TRANSLATION.REQUEST_NOTIFICATION_MODAL.WARNING_HEADER"
          translateMessage="TRANSLATION.REQUEST_NOTIFICATION_MODAL.WARNING_BODY"
          buttonsStyle={{ flexDirection: 'column' }}
          buttons={[
            { translateLabel: 'TRANSLATION.REQUEST_NOTIFICATION_MODAL.WARNING_CTA_BUTTON', onPress: allowNotifications },
            { translateLabel: 'TRANSLATION.REQUEST_NOTIFICATION_MODAL.WARNING_DISMISS_BUTTON', onPress: decline },
          ]}
        />
      ),
    });

  return (
    <NotificationScreen
      headerImage={<WidePicture source={picture} />}
      headerTranslation="TRANSLATION.REQUEST_NOTIFICATION_MODAL.TITLE"
      bodyTranslation="TRANSLATION.REQUEST_NOTIFICATION_MODAL.WARNING_BODY"
      ctaTranslation="TRANSLATION.REQUEST_NOTIFICATION_MODAL.CTA_BUTTON"
      dismissTranslation="TRANSLATION.REQUEST_NOTIFICATION_MODAL.DISMISS_BUTTON"
      showCTAButton
      onCTAButton={allowNotifications}
      showDismiss
      onDismiss={askAgain}
    />
  );
}
