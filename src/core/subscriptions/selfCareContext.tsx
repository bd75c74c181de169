import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';

import { useActivities } from '../activities/activitiesContext';
import { useAskAgain } from '../device/useAskAgain';
import { namedContext, useAppActions, useRequiredContext } from '../root/contexts';
import { useApi } from '../server/useApi';
import { isMessagesDisabled, isUserActiveSelfCare } from '../user/rules';
import { useUser } from '../user/useUser';
import { judgePlan, withPayment, withPlan, type Payment, type PlanState } from './planState';
import {
  addCouponToSelfcareSubscription,
  cancelSelfcareSubscription,
  getSelfcareSubscription,
  reActivateSelfcareSubscription,
} from './requests';
import { hasGuidedCare, isRunning, type SelfCareSubscription } from './subscription';

interface SelfCare {
  /** The newest subscription; null also while none is known. */
  selfCareSubscription: SelfCareSubscription | null;
  selfCareSubscriptions: SelfCareSubscription[] | null;
  /** Whether the payment provider has answered. "success" for patients who never subscribed: nothing is fetched for them. */
  subscriptionsStatus: 'pending' | 'error' | 'success';
  /** The service knows that the patient pays for a plan, and the payment provider has not ended it. */
  isActiveSelfcare: boolean;
  /** Judged by what the service and the payment provider say. Use this wherever patients are told about a payment. */
  planState: PlanState;
  /** The service has not yet heard from the payment provider what became of the subscription. */
  waitingForWebHook: boolean;
  /** Guided care is paid, but the service has not opened the chat yet. */
  isChatAwaited: boolean;
  /**
   * Call this after a payment for this subscription, or else for the newest one: it then counts as paid at once. The service, and sometimes
   * the provider's own list, learn of the payment later.
   */
  onPlanPaid(plan?: SelfCareSubscription): void;
  /** Never rejects. Cancels a fetch that is still running, since its answer may be out of date. */
  refreshSubscriptions(): Promise<unknown>;
  /** These three reject if their request fails. Once they have resolved, `selfCareSubscription` is up to date. */
  cancelSelfCareSubscription(subscriptionId: string): Promise<void>;
  reactivateSelfCareSubscription(subscriptionId: string): Promise<void>;
  addCouponToSelfCareSubscription(subscriptionId: string, couponId: string): Promise<void>;
}

const SelfCareContext = namedContext<SelfCare | null>('SelfCareContext', null);
export const useSelfCareContext = () => useRequiredContext(SelfCareContext);

const subscriptionsKey = (patientId: number) => ['selfCareSubscriptions', patientId];

/** The subscription that the patient pays, as the payment provider knows it. Nothing is fetched for a patient who never had one. */
export function SelfCareContextProvider({ children }: { children: ReactNode }) {
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const { fetchActivities } = useActivities();
  const user = useUser();
  const { stripe_subscription_id: storedId, stripe_subscription_status: storedStatus } = user.patient_profile;
  const queryClient = useQueryClient();
  const { data, dataUpdatedAt, status, refetch } = useQuery({
    queryKey: subscriptionsKey(user.id),
    queryFn: () => getSelfcareSubscription(api),
    enabled: Boolean(storedId),
    retry: false,
  });
  useEffect(() => {
    if (storedId) void refetch({ cancelRefetch: false }); // the service has heard of a new subscription
  }, [refetch, storedId]);

  const [payment, setPayment] = useState<Payment>();
  const subscriptions = useMemo(() => withPayment(data, dataUpdatedAt, payment), [data, dataUpdatedAt, payment]);
  const selfCareSubscription = subscriptions?.[0] ?? null;
  const subscriptionsStatus = storedId ? status : 'success';
  const judged = judgePlan(storedStatus, selfCareSubscription?.status ?? (subscriptionsStatus === 'pending' ? 'loading' : null));
  // The service alone tells of a failure, which may have been paid since. Patients who have just paid in this app are no longer told of it.
  const isDoubtful = judged === 'failed' && subscriptionsStatus === 'error';
  const planState = isDoubtful && payment ? 'none' : judged;
  const waitingForWebHook = planState === 'waits';
  // A change to guided care leaves the status of the plan as it was: only the open chat shows that the service knows of the payment.
  const [isGuidedCareNew, setGuidedCareNew] = useState(false);
  if (isGuidedCareNew && !isMessagesDisabled(user)) setGuidedCareNew(false); // so that nobody waits for a chat that is closed later
  const isChatAwaited =
    selfCareSubscription !== null &&
    isRunning(selfCareSubscription) &&
    hasGuidedCare(selfCareSubscription) &&
    (waitingForWebHook || (isGuidedCareNew && isMessagesDisabled(user)));
  useAskAgain(waitingForWebHook || isDoubtful || isChatAwaited, () => Promise.all([refreshUser(api), refetch({ cancelRefetch: false })]));

  // Only now do the lists have the activities that the payment has unlocked.
  const wasWaiting = useRef(false);
  useEffect(() => {
    if (wasWaiting.current && !waitingForWebHook) void fetchActivities();
    wasWaiting.current = waitingForWebHook;
  }, [waitingForWebHook, fetchActivities]);

  const operations = useMemo(() => {
    const queryKey = subscriptionsKey(user.id);
    const keep = (plan: SelfCareSubscription) =>
      queryClient.setQueryData(queryKey, (list?: SelfCareSubscription[]) => withPlan(plan, list));
    /** Keeps the answer, since the list that is fetched next may fail. If the answer itself is lost, the list shows what has changed. */
    const andRefresh = async (change: Promise<SelfCareSubscription>) => {
      try {
        const plan = await change;
        await queryClient.cancelQueries({ queryKey }); // a list that is being fetched may be older
        keep(plan);
        // A list that lacks the payment lacks this change, too.
        setPayment(held => (held?.plan?.priceId === plan.priceId ? { ...held, plan } : held));
      } finally {
        void refetch();
      }
    };
    return {
      refreshSubscriptions: () => refetch(),
      onPlanPaid(paid?: SelfCareSubscription) {
        const known = queryClient.getQueryData<SelfCareSubscription[]>(queryKey)?.[0];
        const plan = paid ?? known ?? null;
        if (plan) keep(plan); // the list that was fetched after the payment may have failed
        setPayment({ plan, formerPrice: known?.priceId, at: Date.now() });
        setGuidedCareNew(hasGuidedCare(plan));
      },
      cancelSelfCareSubscription: (id: string) => andRefresh(cancelSelfcareSubscription(api, id)),
      reactivateSelfCareSubscription: (id: string) => andRefresh(reActivateSelfcareSubscription(api, id)),
      addCouponToSelfCareSubscription: (id: string, couponId: string) => andRefresh(addCouponToSelfcareSubscription(api, id, couponId)),
    };
  }, [api, refetch, queryClient, user.id]);

  const value = useMemo(
    () => ({
      selfCareSubscription,
      selfCareSubscriptions: subscriptions?.length ? subscriptions : null,
      subscriptionsStatus,
      isActiveSelfcare: isUserActiveSelfCare(user) && selfCareSubscription?.status !== 'canceled',
      planState,
      waitingForWebHook,
      isChatAwaited,
      ...operations,
    }),
    [selfCareSubscription, subscriptions, subscriptionsStatus, user, planState, waitingForWebHook, isChatAwaited, operations],
  );
  return <SelfCareContext value={value}>{children}</SelfCareContext>;
}
