import { useFocusEffect } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useAppActions } from '@/core/root/contexts';
import type { Api } from '@/core/server/api';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';

import { getErrorModalConfig, HandleCardActionError } from './cardErrors';
import { clientConfirmPayment, clientHandleCardAction } from './cardSteps';
import { getSelfcareInvoices, getSelfcarePaymentMethods } from './requests';
import { getTrial } from './trial';

export interface SelfCare {
  selfCareSubscription: { metadata?: { premium_type?: string } } | null;
  isActiveSelfcare: boolean;
  /** The server has not yet heard of the latest payment. */
  waitingForWebHook: boolean;
}

const none: SelfCare = { selfCareSubscription: null, isActiveSelfcare: false, waitingForWebHook: false };

/** The patient's self-care subscription. Until subscriptions are there, nobody has one. */
export const useSelfCareContext = (): SelfCare => none;

export interface PaymentDetails {
  paymentMethods: { card: { last4: string; brand: string } }[];
  exemptionCardNumber?: string;
  expirationDate?: string;
  expired?: boolean;
  fetchExemptionCard(): Promise<void>;
}

const nothingSaved: PaymentDetails = { paymentMethods: [], fetchExemptionCard: async () => {} };

/** The patient's saved card and exemption card. Until payments are there, nobody has saved any. */
export const usePaymentDetailsContext = (): PaymentDetails => nothingSaved;

/** The state of a US patient's free trial, asked for again whenever the patient's record changes. */
export function useTrial() {
  const { api } = useApi();
  const user = useUser();
  const { data, refetch } = useQuery({ queryKey: ['trial', user.id], queryFn: () => getTrial(api, user.id), retry: false });

  useEffect(() => {
    void refetch({ cancelRefetch: false });
  }, [user, refetch]);

  return data;
}

const repairable = ['requires_action', 'requires_payment_method'];

/** The invoice whose payment failed and, when it needs one, the saved card. Nothing is kept of an earlier answer. */
async function findFailedPayment(api: Api) {
  const invoice = (await getSelfcareInvoices(api)).find(
    ({ status, payment_intent }) => status === 'open' && payment_intent?.client_secret && repairable.includes(payment_intent.status),
  );
  if (!invoice?.payment_intent) return null;
  const needsCard = invoice.payment_intent.status === 'requires_payment_method';
  return {
    needsCard,
    clientSecret: invoice.payment_intent.client_secret,
    invoiceAddress: invoice.hosted_invoice_url,
    savedCard: needsCard ? await getSelfcarePaymentMethods(api) : undefined,
  };
}

const failedPaymentKey = ['failedPayment'];

/**
 * A failed payment and the ways to repair it in place. It is looked up whenever the screen comes into view. Who has just paid is told
 * nothing, although the patient's record speaks of a failure until the payment provider has told the service.
 */
export function useFailedPayment() {
  const { api, escalateError } = useApi();
  const { refreshUser } = useAppActions();
  const [isUnknown, setUnknown] = useState(true);
  const [isRepairing, setRepairing] = useState(false);
  const [isRepaired, setRepaired] = useState(false);
  const queryClient = useQueryClient();
  const busy = useRef(false);
  const told = useRef(false);
  const { data, error, refetch } = useQuery({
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

  useEffect(() => {
    if (!error) return;
    // Closing the dialog brings the screen into view, which looks again: a second dialog would never let the patient go.
    escalateError(error, told.current ? null : undefined);
    told.current = true;
  }, [error, escalateError]);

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
