import { useIsMutating, useQueryClient } from '@tanstack/react-query';

import type { ErrorDialogParams } from '../root/actions';
import { AssertStatus } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { useApi } from '../server/useApi';
import { ActivityTypeForLegacyTracking } from '../telemetry/activityTypeNames';
import analytics, { AnalyticEvents } from '../telemetry/analytics';
import { useUser } from '../user/useUser';
import { useActivityActions, type CompletedType, type CompletionExtras } from './activityActions';

/** The API's collection for each type that the app completes. The service completes the others itself, such as after a payment. */
const collections = {
  exercise: 'exercises',
  text_lesson: 'text_lessons',
  functional_test: 'activities',
  subscription: 'activities',
  attestation_form: 'attestation_forms',
  w1_health_report: 'w1_health_reports',
  weekly_health_report: 'weekly_health_reports',
  followup_health_report: 'followup_health_reports',
  physical_examination: 'activities',
  introduction: 'activities',
  meet_your_pt: 'activities',
  npo_consent: 'activities',
} as const;
type CompletableActivity = { id: number; type: keyof typeof collections };

/** Only reports an activity as done. Flows that end with "Thank you!" use `useCompleteActivity`. */
export const completeActivityHelper = (api: Api, patientId: number, activity: CompletableActivity, body?: object) =>
  api(path`patients/${patientId}/${collections[activity.type]}/${activity.id}`, { method: 'PUT', body }, AssertStatus.OK);

const completionKey = ({ id, type }: { id: number; type: string }) => ['completion', type, id];

/**
 * Whether the activity is being saved, even by a screen that the patient has left since. If they open it again meanwhile, keep it locked:
 * the thanks take its place, or it can be sent again after a failure.
 */
export const useIsCompleting = (activity: { id: number; type: string }) => useIsMutating({ mutationKey: completionKey(activity) }) > 0;

interface Completion {
  /** Left out for a payment that no activity asked for: then nothing is sent but what `save` sends itself. */
  activity?: CompletableActivity;
  /** What the patient has entered. */
  body?: object;
  /**
   * What has to succeed before the patient is thanked, when that is more than sending the completion: a shortest wait or
   * other saves beside it, steps before or after it.
   */
  save?: (send: () => Promise<unknown>) => Promise<unknown>;
  /** What the analytics service learns: id and type unless told otherwise, nothing with null. */
  tracking?: Record<string, unknown> | null;
  analyticsScreenName: string;
  popup?: CompletionExtras;
  /** Whose picture the pop-up shows, when it is not the activity's own. */
  popupType?: CompletedType;
  /** Texts of the dialog that tells of a failure; a function where they depend on it. */
  failure?: ErrorDialogParams | ((error: unknown) => ErrorDialogParams);
}

/**
 * The end of every activity: saves it, tracks it and hands over to "Thank you!". If that fails, the patient is told, the result is false,
 * and the screen stays with all that was entered. `routeKey` is the key of the flow's own route on the top stack.
 */
export function useCompleteActivity(routeKey: string) {
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const { onActivityCompleted } = useActivityActions();
  const client = useQueryClient();

  async function complete({
    activity,
    body,
    save = send => send(),
    tracking = activity && { activity_id: activity.id, activity_type: ActivityTypeForLegacyTracking[activity.type] },
    analyticsScreenName,
    popup,
    popupType = activity?.type ?? 'LEGACY_payment',
    failure,
  }: Completion) {
    try {
      await save(async () => activity && completeActivityHelper(api, id, activity, body));
      if (tracking) analytics.track(AnalyticEvents.ACTIVITY.COMPLETED, tracking);
      onActivityCompleted(popupType, analyticsScreenName, popup, routeKey, activity);
      return true;
    } catch (error) {
      escalateError(error, typeof failure === 'function' ? failure(error) : failure);
      return false;
    }
  }

  return (completion: Completion) => {
    const mutationKey = completion.activity && completionKey(completion.activity);
    const work = { mutationKey, mutationFn: () => complete(completion), gcTime: 0 };
    return client.getMutationCache().build(client, work).execute(undefined);
  };
}
