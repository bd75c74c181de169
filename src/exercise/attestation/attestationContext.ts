import type { Activity } from '@/core/activities/activity';
import { namedContext, useRequiredContext } from '@/core/root/contexts';
import { useKeptState } from '@/core/useKeptState';

import type { AttestationAnswers, ProviderInfo } from './answers';
import type { AttestationActivityConfiguration } from './configurations';

interface AttestationContextValue extends AttestationAnswers {
  activity: Activity;
  activityConfiguration: AttestationActivityConfiguration;
  /** Whether the completion is on its way. */
  loading: boolean;
  setHasProvider(hasProvider: boolean): void;
  setReferralConsent(consent: boolean): void;
  setForwardMedicalDataConsent(consent: boolean): void;
  setProviderInfo(info: ProviderInfo): void;
  /** Sends the answers. Pass an answer that the same press has given, since the state does not have it yet. */
  completeAttestation(hasProvider?: boolean): Promise<void>;
  /** Closes the flow. */
  onDone(): void;
}

export const AttestationContext = namedContext<AttestationContextValue | null>('AttestationContext', null);
export const useAttestationContext = () => useRequiredContext(AttestationContext);

const nobody: ProviderInfo = { firstName: '', lastName: '', phoneNumber: '' };
/** The other provider as typed so far; part of the answers once the patient goes on. */
export const useTypedProvider = (activityId: number) => useKeptState(`provider for attestation ${activityId}`, nobody);

/** The flow's own screens. */
export type AttestationStack = {
  Intro: undefined;
  UnderCareQuestion: undefined;
  ProviderInfo: undefined;
  ConsentWithoutProvider: undefined;
  ConsentWithProvider: undefined;
};
