import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';

import { useActivities } from '@/core/activities/activitiesContext';
import type { Activity } from '@/core/activities/activity';
import { useCompleteActivity } from '@/core/activities/useCompleteActivity';
import type { TopRoutes } from '@/core/navigation/routes';
import { namedContext } from '@/core/root/contexts';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import { AnalyticScreens } from '@/core/telemetry/analytics';

export type PaymentDetailsStack = { PaymentSelection: undefined; CardPaymentDetails: undefined; ExemptionCard: undefined };

export interface PaymentDetailsParams {
  initialRouteName?: keyof PaymentDetailsStack;
  /** The activity that asks for this, and is done once a card is saved. */
  activity?: Activity;
  /** The screen to which an answer leads back. */
  onCloseRoute?: keyof TopRoutes;
}

interface PaymentDetailsFlow extends PaymentDetailsParams {
  /** The key of the flow's own route. */
  routeKey: string;
  close: () => void;
}

/** Null within the settings, where the forms are pages of their own. */
export const PaymentDetailsFlowContext = namedContext<PaymentDetailsFlow | null>('PaymentDetailsFlowContext', null);

/** Leads on once a card is saved: to the thanks for the activity, to the screen that asked for it, or to the page before. */
export function useFinishPaymentDetails() {
  const flow = useContext(PaymentDetailsFlowContext);
  const navigation = useNavigation();
  const { showAsDone } = useActivities();
  const completeActivity = useCompleteActivity(flow?.routeKey ?? '');

  return async () => {
    if (flow?.activity) {
      const { id, type } = flow.activity;
      showAsDone(flow.activity); // the service has done so by itself
      await completeActivity({
        tracking: { activity_id: id, activity_type: ActivityTypeForLegacyTracking[type] },
        analyticsScreenName: AnalyticScreens.PAYMENT_DETAILS_ACTIVITY.COMPLETED,
        popupType: type,
        popup: { translateHeader: 'TRANSLATION.PATIENT_CLAIM.ACTIVITY_COMPLETED.HEADER' },
      });
    } else if (flow?.onCloseRoute) flow.close();
    else navigation.goBack();
  };
}
