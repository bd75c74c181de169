import { openWindow } from '../host/windows';
import { hostWords } from '../host/words';
import { askProvider, refusal, type Payment, type ProviderAnswer } from './provider';
import type { CardError } from './types';

const second = 1_000;

/** Shows the bank's page until the patient has answered there or closed it. */
async function askBank(clientSecret: string, address: string): Promise<ProviderAnswer> {
  let closed = false;
  const close = openWindow({ kind: 'bank', address, onClosed: () => (closed = true) });
  const path = `payment_intents/${encodeURIComponent(clientSecret)}`;
  try {
    for (;;) {
      await new Promise(resolve => setTimeout(resolve, second));
      const wasClosed = closed; // one last look after closing: the answer may have been given just before
      const answer = await askProvider(path);
      if (wasClosed || (answer.paymentIntent && answer.paymentIntent.status !== 'requires_action')) return answer;
    }
  } finally {
    close();
  }
}

/** Leads a payment through the bank's step where it needs one; a closed step is a refusal. */
export async function finishPayment(
  clientSecret: string,
  first: ProviderAnswer,
): Promise<{ error: CardError } | { error?: undefined; payment: Payment }> {
  const needsBank = first.paymentIntent?.status === 'requires_action' && first.bank_page;
  const { error, paymentIntent } = needsBank ? await askBank(clientSecret, needsBank) : first;
  if (error) return { error };
  if (paymentIntent?.status === 'succeeded') return { payment: paymentIntent };
  return refusal('payment_intent_authentication_failure', hostWords().bankRefused);
}
