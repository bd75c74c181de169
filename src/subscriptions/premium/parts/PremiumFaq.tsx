import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { isFeatureFlagEnabled } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { ExpandableFaq } from '@/design-system/faq/ExpandableFaq';
import type { FaqEntry } from '@/design-system/faq/Faq';

/** The fee for one consultation, in kronor. */
const consultationFee = 275;

const faqData = (maySwitch: boolean): FaqEntry[] => [
  { question: { translate: 'TRANSLATION.SELFCARE.FAQS_1_QUESTION' }, answer: { translate: 'TRANSLATION.SELFCARE.FAQS_1_ANSWER' } },
  {
    question: { translate: 'TRANSLATION.SELFCARE.FAQS_WELLNESS_ALLOWANCE_QUESTION' },
    answer: { translate: 'TRANSLATION.SELFCARE.FAQS_WELLNESS_ALLOWANCE_ANSWER' },
  },
  {
    question: { translate: 'TRANSLATION.SELFCARE.FAQS_2_QUESTION' },
    answer: { translate: 'TRANSLATION.SELFCARE.FAQS_2_ANSWER', translateParams: { price: consultationFee } },
  },
  {
    question: { translate: 'TRANSLATION.SELFCARE.FAQS_HOW_DOES_SUBSCRIPTION_WORK_QUESTION' },
    answer: { translate: 'TRANSLATION.SELFCARE.FAQS_HOW_DOES_SUBSCRIPTION_WORK_ANSWER' },
  },
  { question: { translate: 'TRANSLATION.SELFCARE.FAQS_3_QUESTION' }, answer: { translate: 'TRANSLATION.SELFCARE.FAQS_3_ANSWER' } },
  maySwitch
    ? {
        question: { translate: 'TRANSLATION.TREATMENT_SWITCHING.FAQS_2_QUESTION' },
        answer: { translate: 'TRANSLATION.TREATMENT_SWITCHING.FAQS_2_ANSWER' },
      }
    : { question: { translate: 'TRANSLATION.SELFCARE.FAQS_4_QUESTION' }, answer: { translate: 'TRANSLATION.SELFCARE.FAQS_4_ANSWER' } },
  { question: { translate: 'TRANSLATION.SELFCARE.FAQS_5_QUESTION' }, answer: { translate: 'TRANSLATION.SELFCARE.FAQS_5_ANSWER' } },
];

/** What patients ask before they pay for a plan. */
export function PremiumFaq() {
  const maySwitch = isFeatureFlagEnabled(useUser(), 'TREATMENT_SWITCHING_ENABLED');
  return <ExpandableFaq data={faqData(maySwitch)} onExpand={() => analytics.track(AnalyticEvents.SELFCARE_ACTIVATION.FAQ_PRESSED)} />;
}
