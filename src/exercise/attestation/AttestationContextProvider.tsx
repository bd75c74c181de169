import type { ReactNode } from 'react';

import type { Activity } from '@/core/activities/activity';
import { useCompleteActivity, useIsCompleting } from '@/core/activities/useCompleteActivity';
import { useClosing } from '@/core/navigation/useClosing';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { useKeptState } from '@/core/useKeptState';

import { attestationBody, noAnswers, withProvider, type AttestationAnswers } from './answers';
import { AttestationContext, useTypedProvider } from './attestationContext';
import type { AttestationActivityConfiguration } from './configurations';

const type = 'attestation_form';

interface AttestationContextProviderProps {
  activity: Activity;
  activityConfiguration: AttestationActivityConfiguration;
  /** The key of the flow's own route. */
  routeKey: string;
  onDone: () => void;
  children: ReactNode;
}

/** Holds the answers until they are sent. */
export function AttestationContextProvider({
  activity,
  activityConfiguration,
  routeKey,
  onDone,
  children,
}: AttestationContextProviderProps) {
  const completeActivity = useCompleteActivity(routeKey);
  const [answers, setAnswers, forget] = useKeptState(`attestation ${activity.id}`, noAnswers);
  const [, , forgetProvider] = useTypedProvider(activity.id);
  const loading = useIsCompleting({ id: activity.id, type });
  useClosing(() => loading || forget()); // the typed provider is kept, but consents have to be given again

  const change = (changed: Partial<AttestationAnswers>) => setAnswers(current => ({ ...current, ...changed }));

  async function completeAttestation(hasProvider = answers.hasProvider) {
    const given = withProvider(answers, hasProvider);
    const startsAtOnce = !hasProvider && !activityConfiguration.needsReferral;
    const isSaved = await completeActivity({
      activity: { id: activity.id, type },
      body: attestationBody(given),
      analyticsScreenName: AnalyticScreens.ATTESTATION.COMPLETED,
      popup: startsAtOnce ? { translateBody: 'TRANSLATION.ATTESTATION.COMPLETED_BODY.NO_PROVIDER_OR_REFERRAL' } : undefined,
    });
    if (isSaved) {
      forget();
      forgetProvider();
    }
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
