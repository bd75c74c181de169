import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';

import { useActivities } from '@/core/activities/activitiesContext';
import type { ExerciseActivity } from '@/core/activities/activity';
import { useToday } from '@/core/device/useToday';
import { go } from '@/core/navigation/go';
import type { TopRoutes } from '@/core/navigation/routes';
import { isUserSelfCare } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import type { Options } from '@/design-system/layout/pageOptions';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';

import { ExerciseIntro } from './ExerciseIntro';
import { HelpExerciseModal } from './HelpExerciseModal';
import { ExerciseContext, type ExerciseStack } from './exerciseContext';
import { ExerciseFollowUp } from './follow-up/ExerciseFollowUp';
import { HandExerciseFollowUp } from './follow-up/HandExerciseFollowUp';
import { useShouldShowDailyReminder } from './reminder/useShouldShowDailyReminder';

const Stack = createNativeStackNavigator<ExerciseStack>();

const untracked: Options = { trackScreen: false };

/** The opened exercise. If its page was left open for days, until the lists no longer hold it: today's exercise of the same name. */
function useDueExercise(opened: ExerciseActivity) {
  const { currentActivities, fetchActivities } = useActivities();
  const today = useToday();
  const [openedOn] = useState(today);
  const lookAgain = useEffectEvent(() => void fetchActivities({ cancelRefetch: false }));
  useEffect(() => {
    if (today !== openedOn) lookAgain();
  }, [today, openedOn]);

  const { todays_exercises: due = [], yesterdays_exercises: missed = [] } = currentActivities ?? {};
  if ([...due, ...missed].some(({ id }) => id === opened.id)) return opened;
  return due.find(({ exercise, completed_on }) => exercise.name === opened.exercise.name && !completed_on) ?? opened;
}

/** From the film of an exercise to "Done!". */
export default function ExerciseNavigator({ route, navigation }: NativeStackScreenProps<TopRoutes, 'Exercise'>) {
  const { activity, weekNumber } = route.params;
  const due = useDueExercise(activity);
  const user = useUser();
  const isReminderDue = useShouldShowDailyReminder(weekNumber);

  // This flow is gone when the pop-up closes; the navigator around it still stands then.
  const around = navigation.getParent() ?? navigation;
  function onPraised() {
    if (isReminderDue) go(around, 'DailyNotificationReminder', { weekNumber });
  }

  return (
    <ExerciseContext value={{ ...route.params, due, routeKey: route.key, selfCareUser: isUserSelfCare(user), onPraised }}>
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
