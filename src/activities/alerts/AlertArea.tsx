import type { TreatmentPause } from '@/core/user/user';
import { lazyScreen } from '@/design-system/layout/lazyScreen';
import { StatusAlerts } from '@/design-system/status/StatusAlerts';
import { useDates } from '@/localisation/useDates';

import { ActivityAlert } from './ActivityAlert';
import { SubscriptionAlert } from './SubscriptionAlert';

/** Few patients ever see it. */
const PaymentFailedAlert = lazyScreen(() => import('./PaymentFailedAlert'));

interface AlertAreaProps {
  /** The server's names of what the patient should be told. */
  alerts: readonly string[];
  localAlerts: Record<'selfCareLocked' | 'trialExpired' | 'updateCoverage' | 'paymentFailure' | 'subscriptionAlert', boolean>;
  treatmentPause: TreatmentPause | null;
  notCompletedActivitiesToday: number;
  week?: number;
  treatmentEndAlert: boolean;
}

/** What is wrong with the treatment itself: everything that applies. */
function TreatmentAlerts({ alerts, localAlerts, treatmentPause, notCompletedActivitiesToday, week, treatmentEndAlert }: AlertAreaProps) {
  const dates = useDates();
  const isUninsured = alerts.includes('us_insurance_no_longer_valid');
  const isOverdue = alerts.includes('week_due') && !isUninsured && week !== 0;
  return (
    <>
      {isUninsured && <ActivityAlert translate="TRANSLATION.ACTIVITIES_TODAY.US_INSURANCE_NO_LONGER_VALID" />}
      {isOverdue && (
        <ActivityAlert
          translate="TRANSLATION.ACTIVITIES_TODAY.OVERDUE_ALERT_V2"
          translateParams={{ activities: notCompletedActivitiesToday }}
        />
      )}
      {localAlerts.trialExpired && <ActivityAlert translate="TRANSLATION.COVERAGE_ACTIVITY.TRIAL.EXPIRED.BODY" />}
      {localAlerts.updateCoverage && <ActivityAlert translate="TRANSLATION.COVERAGE_ACTIVITY.UPDATE_COVERAGE" />}
      {treatmentPause?.starts_at && (
        <ActivityAlert
          translate="TRANSLATION.PAUSED_TREATMENT.ALERT"
          translateParams={{ date: dates.localizedBirthDate(treatmentPause.starts_at) }}
        />
      )}
      {treatmentEndAlert && <ActivityAlert translate="TRANSLATION.ACTIVITIES_TODAY.END_TREATMENT_ALERT.TEXT" />}
    </>
  );
}

/** Between header and activities: disturbances of the service, then the one matter that comes first. */
export function AlertArea(props: AlertAreaProps) {
  const { paymentFailure, subscriptionAlert, selfCareLocked } = props.localAlerts;

  function ofThePatient() {
    if (paymentFailure) return <PaymentFailedAlert />;
    if (subscriptionAlert) return <SubscriptionAlert />;
    if (selfCareLocked) return <ActivityAlert translate="TRANSLATION.SELFCARE.INTRO.ALERT_INFO" />;
    return <TreatmentAlerts {...props} />;
  }

  return (
    <>
      <StatusAlerts />
      {ofThePatient()}
    </>
  );
}
