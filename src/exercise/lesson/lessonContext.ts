import type { TextLessonActivity } from '@/core/activities/activity';
import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext, useRequiredContext } from '@/core/root/contexts';

type LessonContextValue = TopRoutes['Lesson'] & {
  /** The key of the flow's own route. */
  routeKey: string;
};

/** The lesson that the flow was opened with. */
export const LessonContext = namedContext<LessonContextValue | null>('LessonContext', null);
export const useLessonContext = () => useRequiredContext(LessonContext);

/** The flow's own screens. */
export type LessonStack = {
  LessonIntro: undefined;
  Quiz: { analyticsParams: { activity: TextLessonActivity } };
};
