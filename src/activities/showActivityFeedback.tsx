import type { Activity } from '@/core/activities/activity';
import { go, push, type Navigation } from '@/core/navigation/go';
import type { DialogNavigation } from '@/core/navigation/routes';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { ActivityFeedbackModal } from '@/design-system/dialogs/ActivityFeedbackModal';

import type { Feedback } from './openRules';

/** Milliseconds until the dialog has closed. */
const libraryOpensAfter = 500;

function openLibrary(navigation: Navigation, dialog: DialogNavigation, activity: Activity) {
  dialog.goBack();
  setTimeout(() => {
    go(navigation, 'ActivityLibrary', { activityToOpen: activity });
    analytics.track(AnalyticEvents.ACTIVITY_LIBRARY.VIEWED, { location: AnalyticEvents.ACTIVITY_LIBRARY.LOCATION_COMPLETED_ACTIVITY });
  }, libraryOpensAfter);
}

/** Says why an activity does not open. */
export function showActivityFeedback(navigation: Navigation, feedback: Feedback, activity: Activity) {
  const isLocked = feedback === 'locked';
  if (isLocked) {
    analytics.track(AnalyticEvents.WARM_WELCOME.LOCKED_ACTIVITY_TAPPED, { activity_type: activity.type });
    analytics.track(AnalyticEvents.WARM_WELCOME.LOCKED_ACTIVITY_MODAL_PRESENTED);
  }
  push(navigation, 'GenericDialog', {
    analyticsScreenName: 'ActivityFeedbackModal',
    component: ({ navigation: dialog }) => (
      <ActivityFeedbackModal
        type={feedback}
        onPressLink={() => openLibrary(navigation, dialog, activity)}
        onClose={isLocked ? () => analytics.track(AnalyticEvents.WARM_WELCOME.LOCKED_ACTIVITY_MODAL_CONFIRMED) : undefined}
      />
    ),
  });
}
