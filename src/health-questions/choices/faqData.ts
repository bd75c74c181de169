import type { FaqEntry } from '@/design-system/faq/Faq';

/** What patients ask before they change to another joint. */
export const faqData: readonly FaqEntry[] = [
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
