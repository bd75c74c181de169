import { createNativeStackNavigator, type NativeStackNavigationOptions, type NativeStackScreenProps } from '@react-navigation/native-stack';

import { useActivityActions } from '@/core/activities/activityActions';
import { go } from '@/core/navigation/go';
import type { TopRoutes } from '@/core/navigation/routes';
import type { ScreenTracking } from '@/core/navigation/trackScreen';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { isUserSelfCare } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';

import { ExerciseIntro } from './ExerciseIntro';
import { HelpExerciseModal } from './HelpExerciseModal';
import { ExerciseContext, type ExerciseStack } from './exerciseContext';
import { ExerciseFollowUp } from './follow-up/ExerciseFollowUp';
import { HandExerciseFollowUp } from './follow-up/HandExerciseFollowUp';
import { randomHeader } from './follow-up/praise';
import { useShouldShowDailyReminder } from './reminder/useShouldShowDailyReminder';

const Stack = createNativeStackNavigator<ExerciseStack>();

const untracked: NativeStackNavigationOptions & ScreenTracking = { trackScreen: false };

/** From the film of an exercise to "Done!". */
export default function ExerciseNavigator({ route, navigation }: NativeStackScreenProps<TopRoutes, 'Exercise'>) {
  const { activity, libraryItem, weekNumber } = route.params;
  const user = useUser();
  const { onActivityCompleted } = useActivityActions();
  const isReminderDue = useShouldShowDailyReminder(weekNumber);

  function onDone() {
    // This flow is gone when the pop-up closes; the navigator around it still stands then.
    const around = navigation.getParent() ?? navigation;
    analytics.track(AnalyticEvents.ACTIVITY.COMPLETED, {
      activity_id: activity.id,
      activity_type: activity.type,
      week_number: weekNumber || null,
    });
    onActivityCompleted(
      activity.type,
      AnalyticScreens.EXERCISE.COMPLETED,
      {
        translateHeader: randomHeader(),
        illustrationUrl: activity.exercise.image_url,
        onClose: () => {
          if (isReminderDue) go(around, 'DailyNotificationReminder', { weekNumber });
        },
      },
      route.key,
    );
  }

  return (
    <ExerciseContext value={{ activity, libraryItem, weekNumber, selfCareUser: isUserSelfCare(user), onDone }}>
      <TransparentStatusBar />
      <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_right' }}>
        <Stack.Screen name="ExerciseIntro" component={ExerciseIntro} />
        <Stack.Screen name="HelpExerciseModal" component={HelpExerciseModal} options={{ animation: 'slide_from_bottom' }} />
        <Stack.Screen name="ExerciseFollowUp" component={ExerciseFollowUp} options={untracked} />
        <Stack.Screen name="HandExerciseFollowUp" component={HandExerciseFollowUp} options={untracked} />
      </Stack.Navigator>
    </ExerciseContext>
  );
}
