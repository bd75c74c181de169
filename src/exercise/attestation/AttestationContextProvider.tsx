import { useState, type ReactNode } from 'react';

import type { Activity } from '@/core/activities/activity';
import { useActivityActions } from '@/core/activities/activityActions';
import { completeActivityHelper, type CompletableActivityType } from '@/core/activities/completeActivity';
import { useApi } from '@/core/server/useApi';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';

import { attestationBody, noAnswers, withProvider, type AttestationAnswers } from './answers';
import { AttestationContext } from './attestationContext';
import type { AttestationActivityConfiguration } from './configurations';

const type = 'attestation_form' satisfies CompletableActivityType;

interface AttestationContextProviderProps {
  activity: Activity;
  activityConfiguration: AttestationActivityConfiguration;
  /** The key of the flow's own route. */
  routeKey: string;
  onDone: () => void;
  children: ReactNode;
}

/** Holds the answers for as long as the flow is open; nothing of them is stored. */
export function AttestationContextProvider({
  activity,
  activityConfiguration,
  routeKey,
  onDone,
  children,
}: AttestationContextProviderProps) {
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const { onActivityCompleted } = useActivityActions();
  const [answers, setAnswers] = useState(noAnswers);
  const [loading, setLoading] = useState(false);

  const change = (changed: Partial<AttestationAnswers>) => setAnswers(current => ({ ...current, ...changed }));

  async function completeAttestation(hasProvider = answers.hasProvider) {
    const given = withProvider(answers, hasProvider);
    const startsAtOnce = !hasProvider && !activityConfiguration.needsReferral;
    setLoading(true);
    try {
      await completeActivityHelper(api, id, { id: activity.id, type }, attestationBody(given));
      analytics.track(AnalyticEvents.ACTIVITY.COMPLETED, { activity_id: activity.id, activity_type: ActivityTypeForLegacyTracking[type] });
      onActivityCompleted(
        type,
        AnalyticScreens.ATTESTATION.COMPLETED,
        startsAtOnce ? { translateBody: 'TRANSLATION.ATTESTATION.COMPLETED_BODY.NO_PROVIDER_OR_REFERRAL' } : undefined,
        routeKey,
      );
    } catch (error) {
      escalateError(error); // the flow stays, so that the answers can be sent again
    }
    setLoading(false);
  }

  return (
    <AttestationContext
      value={{
        ...answers,
        activity,
        activityConfiguration,
        loading,
        setHasProvider: hasProvider => setAnswers(current => withProvider(current, hasProvider)),
        setReferralConsent: referralConsent => change({ referralConsent }),
        setForwardMedicalDataConsent: forwardMedicalDataConsent => change({ forwardMedicalDataConsent }),
        setProviderInfo: providerInfo => change({ providerInfo }),
        completeAttestation,
        onDone,
      }}
    >
      {children}
    </AttestationContext>
  );
}
