import { StackActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useMemo, useState, type ReactNode } from 'react';

import { useActivities } from '@/core/activities/activitiesContext';
import type { Activity } from '@/core/activities/activity';
import { ActivityActionsContext, type ActivityActions } from '@/core/activities/activityActions';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { heldWeek } from '@/core/treatment/protocolWeek';
import { getUserMarket } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';

import { openActivityFlow } from './openActivityFlow';
import { feedbackFor } from './openRules';
import { showActivityFeedback } from './showActivityFeedback';
import { useRefreshToday } from './today/useRefreshToday';

/** The handle of the main stack's "Top" route, which holds the stack of all signed-in screens. */
export type TopNavigation = NavigationProp<ParamListBase>;

/** The top stack's own key, the key of the screen in front, and the activity that it shows. */
export function frontOfTopStack(navigation: TopNavigation) {
  const stack = navigation.getState().routes.find(({ name }) => name === 'Top')?.state;
  const front = stack?.routes[stack.index ?? stack.routes.length - 1];
  const { activity } = (front?.params ?? {}) as { activity?: Activity };
  return { target: stack?.key, source: front?.key, shown: activity };
}

/** Closes the question whether to leave the flow, which may still be open when the flow is done. */
function closeOpenDialog(navigation: TopNavigation) {
  const root = navigation.getParent();
  const { key: target, routes, index } = root?.getState() ?? { routes: [], index: 0 };
  const front = routes[index];
  // `source` names the dialog. Without it, `dispatch` would close the screen to which `root` belongs.
  if (front?.name === 'GenericDialog') root?.dispatch({ ...StackActions.pop(), source: front.key, target });
}

/** Decides for every tap on an activity whether it opens, and leads on from an activity that is done. */
export function ActivityActionsProvider({ navigation, children }: { navigation: TopNavigation; children: ReactNode }) {
  const appConfig = useAppConfig();
  const user = useUser();
  const { escalateError } = useApi();
  const client = useQueryClient();
  const refreshToday = useRefreshToday();
  const { showAsDone } = useActivities();
  const [listNeedsReloading, setListNeedsReloading] = useState(false);
  const market = getUserMarket(user);

  // Without `listNeedsReloading`, which changes with each opened activity and would draw every card again.
  const actions = useMemo(() => {
    const openActivity: ActivityActions['openActivity'] = (activity, options) => {
      setListNeedsReloading(true);
      try {
        openActivityFlow(navigation, activity, market, options);
      } catch (error) {
        escalateError(error);
      }
    };

    async function reloadToday(done?: Pick<Activity, 'id' | 'type'>) {
      if (done) showAsDone(done);
      setListNeedsReloading(false); // first, since an activity that is opened during the reload sets it again
      if (!(await refreshToday())) setListNeedsReloading(true);
    }

    const own: Omit<ActivityActions, 'listNeedsReloading'> = {
      openActivity,

      onPressActivityItem(activity, options) {
        const feedback = feedbackFor(activity, options, appConfig);
        if (feedback) showActivityFeedback(navigation, feedback, activity);
        else openActivity(activity, { ...options, weekNumber: options.libraryItem ? undefined : heldWeek(client)?.week_number });
      },

      onActivityCompleted(type, analyticsScreenName, extras, routeKey, completed) {
        void reloadToday(completed); // behind the thanks, so that the card is done when Today comes back
        const { source, target, shown } = frontOfTopStack(navigation);
        const isOpenAgain = shown !== undefined && shown.id === completed?.id && shown.type === completed.type;
        if (routeKey !== source && !isOpenAgain) return; // the patient has gone elsewhere: that screen stays
        closeOpenDialog(navigation);
        const activityType = type === 'LEGACY_payment' ? 'attestation_form' : type;
        const popup = StackActions.replace('ConfirmationPopup', { analyticsScreenName, activityType, ...extras });
        navigation.dispatch({ ...popup, source, target });
      },

      reloadToday,
    };
    return own;
  }, [appConfig, client, escalateError, market, navigation, refreshToday, showAsDone]);
  const value = useMemo(() => ({ ...actions, listNeedsReloading }), [actions, listNeedsReloading]);

  return <ActivityActionsContext value={value}>{children}</ActivityActionsContext>;
}
