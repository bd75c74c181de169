import { randomId } from '@/platform/randomId';

import { useAppActions } from '../root/contexts';
import { useApi } from '../server/useApi';
import { reportError } from '../telemetry/trace';
import { useUser } from '../user/useUser';
import { clientConfirmSetupIntent } from './cardSteps';
import { createOrUpdateStripeCustomer, createSelfcareSetupIntent } from './customer';
import { useSavedCard } from './queries';

/** Saves the card in the mounted card field: the patient's fees are taken from it. Nothing is paid yet. Gives its id. */
export function useSavePaymentMethod() {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const isCustomer = Boolean(useUser().patient_profile.stripe_customer_id);
  const savedCard = useSavedCard({ enabled: false });

  return async () => {
    if (!isCustomer) await createOrUpdateStripeCustomer(api, { idempotencyKey: randomId() });
    const paymentMethodId = await clientConfirmSetupIntent(await createSelfcareSetupIntent(api, randomId()));
    await createOrUpdateStripeCustomer(api, { idempotencyKey: randomId(), paymentMethodId });
    // Saved, whatever becomes of the rest. Who was no customer before has no saved card until the record says so.
    await Promise.all([savedCard.refetch(), isCustomer || refreshUser(api).catch((error: unknown) => reportError(error, 'warn'))]);
    return paymentMethodId;
  };
}
