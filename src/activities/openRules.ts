import type { Activity } from '@/core/activities/activity';
import {
  getActivityActionsHandler,
  installActivityActionsHandler,
  type ActivityActionFlags,
  type ActivityActionsHandler,
  type ActivityItemOptions,
} from '@/core/activities/activityActions';
import type { AppConfig } from '@/core/config/appConfig';

import { isPayment } from './cards/isPayment';

/** These open although the list shows them as locked; a payment on its way holds them back instead. */
const ignoreLockedOption: ActivityActionsHandler = (flags, { options }) => ({
  ...flags,
  showLockedFeedback: false,
  showPollingFeedback: options.selfcarePolling,
});
installActivityActionsHandler('self_care_activation', ignoreLockedOption);
installActivityActionsHandler('update_payment_method', ignoreLockedOption);
installActivityActionsHandler('physical_examination', ignoreLockedOption);

export type Feedback = 'library' | 'locked' | 'polling' | 'done';

/** Why a tapped activity can't be opened now; nothing when it can. */
export function feedbackFor(activity: Activity, options: ActivityItemOptions, appConfig: AppConfig): Feedback | undefined {
  const initial: ActivityActionFlags = {
    showDoneFeedback: Boolean(activity.completed_on),
    showLockedFeedback: options.locked,
    showPollingFeedback: options.selfcarePolling && isPayment(activity),
  };
  const flags = getActivityActionsHandler(activity.type)?.(initial, { activity, options, appConfig }) ?? initial;
  if (flags.showInLibraryFeedbackForActivity) return 'library';
  if (flags.showLockedFeedback) return 'locked';
  if (flags.showPollingFeedback) return 'polling';
  return flags.showDoneFeedback ? 'done' : undefined;
}
