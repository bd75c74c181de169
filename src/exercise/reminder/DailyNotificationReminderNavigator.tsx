import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import savedPicture from '@/assets/images/exercise/reminder-saved.svg';
import { push } from '@/core/navigation/go';
import type { TopRoutes } from '@/core/navigation/routes';
import { useApi } from '@/core/server/useApi';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { CompleteAnimation } from '@/design-system/guided/CompleteAnimation';
import { ConfirmationDialog } from '@/design-system/guided/ConfirmationDialog';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { openSettings } from '@/design-system/links/linking';

import { DailyNotificationReminder } from './DailyNotificationReminder';
import { ReminderPage } from './ReminderPage';

type ReminderStack = { DailyNotificationReminderSettings: undefined; DailyNotificationReminderSaved: undefined };

const Stack = createNativeStackNavigator<ReminderStack>();

const DailyNotificationReminderSaved = ({ onDone }: { onDone: () => void }) => (
  <ReminderPage picture={savedPicture}>
    <CompleteAnimation
      message="TRANSLATION.DAILY-REMINDER_POP-UP.QUESTION_CONFIRMATION"
      animationLength={3000}
      onAnimationComplete={onDone}
    />
  </ReminderPage>
);

/** The offer of a daily reminder, and its confirmation. */
export default function DailyNotificationReminderNavigator({
  route,
  navigation,
}: NativeStackScreenProps<TopRoutes, 'DailyNotificationReminder'>) {
  const { escalateError } = useApi();
  const close = () => navigation.goBack();

  const askForAccess = () =>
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

  return (
    <>
      <TransparentStatusBar />
      <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_right' }}>
        <Stack.Screen name="DailyNotificationReminderSettings">
          {({ navigation: steps }) => (
            <DailyNotificationReminder
              weekNumber={route.params.weekNumber ?? 0}
              onSaved={() => steps.replace('DailyNotificationReminderSaved')}
              onDenied={close}
              onAccessNotificationsSettingsDialog={askForAccess}
            />
          )}
        </Stack.Screen>
        <Stack.Screen name="DailyNotificationReminderSaved">{() => <DailyNotificationReminderSaved onDone={close} />}</Stack.Screen>
      </Stack.Navigator>
    </>
  );
}
