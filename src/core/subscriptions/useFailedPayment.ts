import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { getErrorModalConfig } from '../payments/cardErrors';
import { clientConfirmPayment, clientHandleCardAction } from '../payments/cardSteps';
import { getOpenInvoice } from '../payments/invoices';
import { OpenInvoiceQueryKey, useSavedCard } from '../payments/queries';
import { useAppActions } from '../root/contexts';
import { useApi } from '../server/useApi';
import { useRefetchOnFocus } from '../useRefetchOnFocus';
import { useUser } from '../user/useUser';
import { useSelfCareContext } from './selfCareContext';

/**
 * The unpaid invoice of the patient's plan, and how it can be paid: with the bank's consent, with the saved card or, if neither is
 * possible, on the invoice's own page. It is fetched whenever the screen comes into view.
 */
export function useFailedPayment() {
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const { patient_profile } = useUser();
  const { selfCareSubscription, refreshSubscriptions, onPlanPaid } = useSelfCareContext();
  const [isRepairing, setRepairing] = useState(false);
  const busy = useRef(false);
  const queryClient = useQueryClient();
  const subscriptionId = selfCareSubscription?.id ?? patient_profile.stripe_subscription_id;
  const queryKey = [OpenInvoiceQueryKey, subscriptionId];
  const invoice = useQuery({ queryKey, queryFn: () => (subscriptionId ? getOpenInvoice(api, subscriptionId) : null), staleTime: 0 });
  const savedCard = useSavedCard();
  useRefetchOnFocus(invoice);

  const refreshRecord = () => refreshUser(api).catch(() => {}); // it follows with the next refresh

  /** One at a time: a second press must not pay a second time. */
  async function pay(step: () => Promise<unknown>) {
    if (busy.current) return;
    busy.current = true;
    setRepairing(true);
    try {
      await step();
      queryClient.setQueryData(queryKey, null);
      onPlanPaid();
      void refreshRecord();
    } catch (failure) {
      escalateError(failure, getErrorModalConfig(failure));
      // The next try may need the card instead of the bank, or nothing at all if only the answer was lost.
      await Promise.all([invoice.refetch(), refreshSubscriptions(), refreshRecord()]);
    } finally {
      busy.current = false;
      setRepairing(false);
    }
  }

  function repair() {
    if (!invoice.data) return null;
    const { total: amount } = invoice.data;
    const { client_secret: secret, status, payment_method: tried } = invoice.data.payment_intent;
    // If another card was saved since, that one pays: the consent that is awaited is for the former card.
    const isOther = tried && savedCard.data && savedCard.data.id !== tried;
    if (status === 'requires_action' && !isOther)
      return { needs: 'bank', amount, pay: () => pay(() => clientHandleCardAction(secret)) } as const;
    if (!savedCard.data) return null;
    const { id, card } = savedCard.data;
    return { needs: 'card', amount, last4: card.last4, pay: () => pay(() => clientConfirmPayment(secret, id)) } as const;
  }

  return {
    /** An invoice that is known from an earlier visit may have been paid since. */
    isLoading: !invoice.isFetchedAfterMount || savedCard.isLoading,
    isRepairing,
    hasInvoice: Boolean(invoice.data),
    invoiceAddress: invoice.data?.hosted_invoice_url,
    /** Null when it cannot be paid in place. */
    repair: repair(),
  };
}
