import { randomId } from '@/platform/randomId';

import { useAppActions } from '../root/contexts';
import { useApi } from '../server/useApi';
import { reportError } from '../telemetry/trace';
import { useUser } from '../user/useUser';
import { clientConfirmSetupIntent } from './cardSteps';
import { createOrUpdateStripeCustomer, createSelfcareSetupIntent } from './customer';
import { useSavedCard } from './queries';

/** Saves the card in the mounted card field for the patient's fees, without paying anything yet. Returns its id. */
export function useSavePaymentMethod() {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const isCustomer = Boolean(useUser().patient_profile.stripe_customer_id);
  const savedCard = useSavedCard({ enabled: false });

  return async () => {
    if (!isCustomer) await createOrUpdateStripeCustomer(api, { idempotencyKey: randomId() });
    const paymentMethodId = await clientConfirmSetupIntent(await createSelfcareSetupIntent(api, randomId()));
    await createOrUpdateStripeCustomer(api, { idempotencyKey: randomId(), paymentMethodId });
    // The card is saved, even if this fails. `useSavedCard` finds that of a new customer only once the patient's record is fetched, too.
    await Promise.all([savedCard.refetch(), isCustomer || refreshUser(api).catch((error: unknown) => reportError(error, 'warn'))]);
    return paymentMethodId;
  };
}
