import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import savedPicture from '@/assets/images/exercise/reminder-saved.svg';
import type { TopRoutes } from '@/core/navigation/routes';
import { CompleteAnimation } from '@/design-system/guided/CompleteAnimation';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';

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
  const close = () => navigation.goBack();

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
            />
          )}
        </Stack.Screen>
        <Stack.Screen name="DailyNotificationReminderSaved">{() => <DailyNotificationReminderSaved onDone={close} />}</Stack.Screen>
      </Stack.Navigator>
    </>
  );
}
