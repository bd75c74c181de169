import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

import { ExpandableFaq } from './ExpandableFaq';
import type { FaqEntry } from './Faq';

const faqData: readonly FaqEntry[] = [
  {
    question: { translate: 'TRANSLATION.TREATMENT_SWITCHING.FAQS_1_QUESTION' },
    answer: { translate: 'TRANSLATION.TREATMENT_SWITCHING.FAQS_1_ANSWER' },
  },
  {
    question: { translate: 'TRANSLATION.TREATMENT_SWITCHING.FAQS_2_QUESTION' },
    answer: { translate: 'TRANSLATION.TREATMENT_SWITCHING.FAQS_2_ANSWER' },
  },
  {
    question: { translate: 'TRANSLATION.TREATMENT_SWITCHING.FAQS_3_QUESTION' },
    answer: { translate: 'TRANSLATION.TREATMENT_SWITCHING.FAQS_3_ANSWER' },
  },
];

/** What patients ask before they change to another joint. */
export const TreatmentSwitchingFaq = ({ onChange }: { onChange?: () => void }) => (
  <ExpandableFaq data={faqData} onExpand={() => analytics.track(AnalyticEvents.TREATMENT_SWICHING.FAQ_PRESSED)} onChange={onChange} />
);
