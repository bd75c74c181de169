import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';

import { LessonContext, type LessonStack } from './lessonContext';
import { LessonScreen } from './LessonScreen';
import { QuizScreen } from './QuizScreen';

const Stack = createNativeStackNavigator<LessonStack>();

/** A lesson to read, and the questions on it. */
export default function LessonNavigator({ route }: NativeStackScreenProps<TopRoutes, 'Lesson'>) {
  return (
    <LessonContext value={{ ...route.params, routeKey: route.key }}>
      <Stack.Navigator screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_right' }}>
        <Stack.Screen name="LessonIntro" component={LessonScreen} />
        <Stack.Screen name="Quiz" component={QuizScreen} />
      </Stack.Navigator>
    </LessonContext>
  );
}
