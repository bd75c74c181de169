import type { Market } from '@/core/config/markets';
import type { PainLocation } from '@/core/treatment/painLocationJoint';
import type { User } from '@/core/user/user';
import type { TranslationKey } from '@/localisation/textKeys';

export interface ConsentData {
  /** Sharing with the Swedish register of osteoarthritis care. */
  showBoa: boolean;
  showResearch: boolean;
  /** Whether anything is asked, and so saved. */
  showConsent: boolean;
  researchConsentCopy: TranslationKey;
}

const researchByJoint: Record<string, TranslationKey> = {
  lower_back: 'TRANSLATION.HEALTH_FORMS.RESEARCH_CONSENT_TEXT_LOWER_BACK',
  hip: 'TRANSLATION.HEALTH_FORMS.RESEARCH_CONSENT_TEXT_HIP_KNEE',
  knee: 'TRANSLATION.HEALTH_FORMS.RESEARCH_CONSENT_TEXT_HIP_KNEE',
  hand: 'TRANSLATION.HEALTH_FORMS.RESEARCH_CONSENT_TEXT_HAND',
  neck: 'TRANSLATION.HEALTH_FORMS.RESEARCH_CONSENT_TEXT_NECK',
  shoulder: 'TRANSLATION.HEALTH_FORMS.RESEARCH_CONSENT_TEXT_SHOULDER',
};

/** Which consents a report asks for: in Sweden, those that have not been given yet. */
export function consentData(joint: PainLocation | undefined, { patient_profile: profile }: User, market: Market): ConsentData {
  const { research_consent_state: research, research_consent_answered_at: answeredAt, boa_consent: boa } = profile;
  const location = joint?.location ?? '';
  const showBoa = market === 'SE' && ['hip', 'knee', 'hand'].includes(location) && !boa;
  const showResearch = research === 'maybe_later' || research === 'no' || (research === 'unanswered' && !answeredAt);
  return {
    showBoa,
    showResearch,
    showConsent: market === 'SE' && (showResearch || showBoa),
    researchConsentCopy: researchByJoint[location] ?? 'TRANSLATION.HEALTH_FORMS.RESEARCH_CONSENT_TEXT',
  };
}
