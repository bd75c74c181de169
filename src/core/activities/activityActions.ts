import type { TranslationKey } from '@/localisation/textKeys';

import type { AppConfig } from '../config/appConfig';
import { WrappedError } from '../errors';
import { namedContext, useRequiredContext } from '../root/contexts';
import { reportError } from '../telemetry/trace';
import type { Activity, ActivityTypeEnum } from './activity';

/** What a card tells about itself when it is tapped. */
export interface ActivityItemOptions {
  libraryItem: boolean;
  missedExercises: boolean;
  locked: boolean;
  /** The payment provider has not yet confirmed a self-care payment. */
  selfcarePolling: boolean;
}

/** What an activity is told when it opens. */
export type OpenActivityOptions = Partial<ActivityItemOptions> & { weekNumber?: number };

export interface ActivityActionFlags {
  showDoneFeedback: boolean;
  showLockedFeedback: boolean;
  showPollingFeedback: boolean;
  showInLibraryFeedbackForActivity?: Activity;
}

export type CompletionExtras = {
  translateHeader?: TranslationKey | '';
  translateBody?: TranslationKey;
  illustrationUrl?: string;
  /** Called after the pop-up has closed by itself. */
  onClose?: () => void;
};
/** "LEGACY_payment" shows the picture of the attestation. */
export type CompletedType = ActivityTypeEnum | 'LEGACY_payment';
export type ConfirmationPopupParams = { analyticsScreenName: string; activityType: ActivityTypeEnum } & CompletionExtras;

export interface ActivityActions {
  /** Opens a tapped activity, or says why it can't be opened now. */
  onPressActivityItem(activity: Activity, options: ActivityItemOptions): void;
  openActivity(activity: Activity, options?: OpenActivityOptions): void;
  /**
   * Replaces the flow by the "Thank you!" pop-up. `routeKey` is the key of the flow's own route on the top stack: if the patient has left
   * the flow, nothing is replaced, unless the same `activity` is open again. Today is reloaded in any case.
   */
  onActivityCompleted(
    type: CompletedType,
    analyticsScreenName: string,
    extras: CompletionExtras | undefined,
    routeKey: string,
    activity?: Pick<Activity, 'id' | 'type'>,
  ): void;
  /** An activity has been opened since Today was last reloaded, or the reload failed. */
  listNeedsReloading: boolean;
  /** Fetches everything that Today shows. Meanwhile Today stays as it is, except that the activity `done` is marked as such. */
  reloadToday(done?: Pick<Activity, 'id' | 'type'>): Promise<void>;
}

export const ActivityActionsContext = namedContext<ActivityActions | null>('ActivityActionsContext', null);
export const useActivityActions = () => useRequiredContext(ActivityActionsContext);

/** A feature's own rule for when its activities open. */
export type ActivityActionsHandler = (
  flags: ActivityActionFlags,
  tap: { activity: Activity; options: ActivityItemOptions; appConfig: AppConfig },
) => ActivityActionFlags;

export class DuplicateActivityActionsHandlerError extends WrappedError {
  constructor(type: ActivityTypeEnum) {
    super('DuplicateActivityActionsHandlerError', `ignoring duplicate ActivityActionsHandler for '${type}'`);
  }
}

const handlers = new Map<ActivityTypeEnum, ActivityActionsHandler>();

/** Called while the app's modules load, before any tap. The first rule for a type stays. */
export function installActivityActionsHandler(type: ActivityTypeEnum, handler: ActivityActionsHandler) {
  if (handlers.has(type)) reportError(new DuplicateActivityActionsHandlerError(type), 'error');
  else handlers.set(type, handler);
}

export const getActivityActionsHandler = (type: ActivityTypeEnum) => handlers.get(type);
