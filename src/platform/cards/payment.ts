import { openWindow } from '../host/windows';
import { lookUp, pause } from './ask';
import { askProvider, refusal, type Payment, type ProviderAnswer } from './provider';
import type { CardError } from './types';
import { cardWords } from './words';

export const readPayment = (clientSecret: string) => askProvider(`payment_intents/${encodeURIComponent(clientSecret)}`);

/** Shows the bank's page until the patient has answered there or closed it. */
async function askBank(clientSecret: string, address: string): Promise<ProviderAnswer | null> {
  let closed = false;
  const close = openWindow({ kind: 'bank', address, onClosed: () => (closed = true) });
  try {
    for (;;) {
      await pause();
      if (closed) return await lookUp(() => readPayment(clientSecret)); // one last look: the answer may have been given just before
      const answer = await readPayment(clientSecret);
      if (answer?.paymentIntent && answer.paymentIntent.status !== 'requires_action') return answer;
    }
  } finally {
    close();
  }
}

/**
 * Finishes a payment after the provider's first answer, which is null if it was lost. Shows the bank's page if the payment needs it.
 * Closing that page counts as a refusal.
 */
export async function finishPayment(
  clientSecret: string,
  first: ProviderAnswer | null,
): Promise<{ error: CardError | 'unreachable' } | { error?: undefined; payment: Payment }> {
  const known = first ?? (await lookUp(() => readPayment(clientSecret)));
  const needsBank = known?.paymentIntent?.status === 'requires_action' && known.bank_page;
  const last = needsBank ? await askBank(clientSecret, needsBank) : known;
  if (last?.error) return { error: last.error };
  if (last?.paymentIntent?.status === 'succeeded') return { payment: last.paymentIntent };
  // Nothing was taken. Either the patient or the bank has refused, or the connection has failed.
  return last && (first || needsBank)
    ? refusal('payment_intent_authentication_failure', cardWords().bankRefused)
    : { error: 'unreachable' };
}
