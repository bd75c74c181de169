import { useUser } from '@/core/user/useUser';

import { ActivityAlert } from './ActivityAlert';

/** Why the self-care subscription no longer runs; the card below brings it back. */
export function SubscriptionAlert() {
  const status = useUser().patient_profile.stripe_subscription_status;
  if (status === 'incomplete_expired') return <ActivityAlert translate="TRANSLATION.SELFCARE.SUBSCRIPTION.INCOMPLETE_EXPIRED" />;
  return status === 'canceled' ? <ActivityAlert translate="TRANSLATION.SELFCARE.SUBSCRIPTION.CANCELED" /> : null;
}
