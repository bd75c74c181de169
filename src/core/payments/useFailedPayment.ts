import { useFocusEffect } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useRef, useState } from 'react';

import { useAppActions } from '../root/contexts';
import type { Api } from '../server/api';
import { useApi } from '../server/useApi';
import { getErrorModalConfig, HandleCardActionError } from './cardErrors';
import { clientConfirmPayment, clientHandleCardAction } from './cardSteps';
import { getSelfcarePaymentMethods } from './customer';
import { getOpenInvoice } from './invoices';

/** The invoice whose payment failed and, when it needs one, the saved card. Nothing is kept of an earlier answer. */
async function findFailedPayment(api: Api) {
  const invoice = await getOpenInvoice(api);
  if (!invoice) return null;
  const needsCard = invoice.payment_intent.status === 'requires_payment_method';
  return {
    needsCard,
    clientSecret: invoice.payment_intent.client_secret,
    invoiceAddress: invoice.hosted_invoice_url,
    savedCard: needsCard ? await getSelfcarePaymentMethods(api) : null,
  };
}

const failedPaymentKey = ['failedPayment'];

/**
 * A failed payment and the ways to repair it in place. It is looked up whenever the screen comes into view: nobody has pressed for
 * that, so a look-up that fails is only reported, and leaves the way to the support. Who has just paid is told nothing, although the
 * patient's record speaks of a failure until the payment provider has told the service.
 */
export function useFailedPayment() {
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const [isUnknown, setUnknown] = useState(true);
  const [isRepairing, setRepairing] = useState(false);
  const [isRepaired, setRepaired] = useState(false);
  const queryClient = useQueryClient();
  const busy = useRef(false);
  const { data, refetch } = useQuery({
    queryKey: failedPaymentKey,
    queryFn: () => findFailedPayment(api),
    gcTime: 0,
    retry: false,
    refetchOnWindowFocus: false,
  });

  const load = useCallback(async () => {
    await refetch({ cancelRefetch: false });
    setUnknown(false);
  }, [refetch]);
  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );

  async function lookAgain() {
    try {
      await refreshUser(api);
      await load();
    } catch {
      // the next look comes when the screen is shown again
    }
  }

  /** One at a time: a second press must not pay a second time. */
  async function repair(step: () => Promise<unknown>) {
    if (busy.current) return;
    busy.current = true;
    setRepairing(true);
    try {
      await step();
      queryClient.setQueryData(failedPaymentKey, null);
      setRepaired(true);
      refreshUser(api).catch(() => {}); // paid all the same; the record follows with the next refresh
    } catch (failure) {
      if (failure instanceof HandleCardActionError) setUnknown(true);
      escalateError(failure, getErrorModalConfig(failure, { onClose: () => void lookAgain() }));
    } finally {
      busy.current = false;
      setRepairing(false);
    }
  }

  return {
    isUnknown: isUnknown || (isRepaired && !data),
    isRepairing,
    failedPayment: data,
    verify: (clientSecret: string) => repair(() => clientHandleCardAction(clientSecret)),
    payWithSavedCard: (clientSecret: string, cardId: string) => repair(() => clientConfirmPayment(clientSecret, cardId)),
  };
}
