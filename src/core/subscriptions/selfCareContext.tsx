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
  /** Whether the payment provider has answered. Who never subscribed has nothing to wait for. */
  subscriptionsStatus: 'pending' | 'error' | 'success';
  /** The patient pays for a plan, as far as the service knows. One that the payment provider has ended is none. */
  isActiveSelfcare: boolean;
  /** What the service and the payment provider say together. Whatever tells of a payment asks here. */
  planState: PlanState;
  /** The service has not yet heard from the payment provider what became of the subscription. */
  waitingForWebHook: boolean;
  /** Guided care is paid, and the service opens the chat as soon as it hears of it. */
  isChatAwaited: boolean;
  /**
   * The payment provider has taken what this subscription, or else the newest one, costs or owes: it counts at once. The service, and
   * sometimes the provider's own list, hear of it later.
   */
  onPlanPaid(plan?: SelfCareSubscription): void;
  /** Never fails. An answer that was asked for before is dropped. */
  refreshSubscriptions(): Promise<unknown>;
  /** These three fail as their requests do. Once they have ended, the subscription is known as it is now. */
  cancelSelfCareSubscription(subscriptionId: string): Promise<void>;
  reactivateSelfCareSubscription(subscriptionId: string): Promise<void>;
  addCouponToSelfCareSubscription(subscriptionId: string, couponId: string): Promise<void>;
}

const SelfCareContext = namedContext<SelfCare | null>('SelfCareContext', null);
export const useSelfCareContext = () => useRequiredContext(SelfCareContext);

const subscriptionsKey = (patientId: number) => ['selfCareSubscriptions', patientId];

/** The subscription that the patient pays, as the payment provider knows it. Nothing is asked for a patient who never had one. */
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
  // A failure that only one of them tells of may be one that was paid since. Who has paid here hears no more of it.
  const isDoubtful = judged === 'failed' && subscriptionsStatus === 'error';
  const planState = isDoubtful && payment ? 'none' : judged;
  const waitingForWebHook = planState === 'waits';
  // Who changes to guided care had a plan that runs: that the service has heard of the payment shows in the chat alone.
  const [isGuidedCareNew, setGuidedCareNew] = useState(false);
  if (isGuidedCareNew && !isMessagesDisabled(user)) setGuidedCareNew(false); // a chat that is closed later stays so
  const isChatAwaited =
    selfCareSubscription !== null &&
    isRunning(selfCareSubscription) &&
    hasGuidedCare(selfCareSubscription) &&
    (waitingForWebHook || (isGuidedCareNew && isMessagesDisabled(user)));
  useAskAgain(waitingForWebHook || isDoubtful || isChatAwaited, () => Promise.all([refreshUser(api), refetch({ cancelRefetch: false })]));

  // What the payment has unlocked is in the lists only now.
  const wasWaiting = useRef(false);
  useEffect(() => {
    if (wasWaiting.current && !waitingForWebHook) void fetchActivities();
    wasWaiting.current = waitingForWebHook;
  }, [waitingForWebHook, fetchActivities]);

  const operations = useMemo(() => {
    const queryKey = subscriptionsKey(user.id);
    /** The answer counts at once: the list that follows may be lost. Where the answer is lost, the list tells. */
    const andRefresh = async (change: Promise<SelfCareSubscription>) => {
      try {
        const plan = await change;
        await queryClient.cancelQueries({ queryKey }); // a list that is on its way may be older
        queryClient.setQueryData(queryKey, (list?: SelfCareSubscription[]) => withPlan(plan, list));
      } finally {
        void refetch();
      }
    };
    return {
      refreshSubscriptions: () => refetch(),
      onPlanPaid(plan = queryClient.getQueryData<SelfCareSubscription[]>(queryKey)?.[0] ?? null) {
        setPayment({ plan, at: Date.now() });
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
