import { lookUp } from './ask';
import { readCard } from './mountedField';
import { finishPayment, readPayment } from './payment';
import { askProvider, refusal, type ProviderAnswer } from './provider';
import type { CardAnswer, Cards } from './types';
import { cardWords } from './words';

export { CardField, CardScreen } from './CardField';

const incomplete = () => refusal('incomplete_card', cardWords().cardRefused);

function answerWith(answer: ProviderAnswer | null, id: string | undefined): CardAnswer {
  if (!answer) return { error: 'unreachable' };
  if (answer.error) return { error: answer.error };
  return id ? { id, detail: {} } : incomplete();
}

/** The simulated card provider of the local server. */
export const cards: Cards = {
  async start() {},
  async createToken() {
    const card = readCard();
    if (!card) return incomplete();
    const answer = await askProvider('tokens', { card });
    return answerWith(answer, answer?.token?.id);
  },
  async createPaymentMethod(tokenId) {
    const answer = await askProvider('payment_methods', { token: tokenId, setup_future_usage: 'off_session' });
    return answerWith(answer, answer?.paymentMethod?.id);
  },
  async confirmSetup(clientSecret) {
    const card = readCard();
    if (!card) return incomplete();
    const answer = await askProvider('confirm_setup_intent', { client_secret: clientSecret, card });
    return answerWith(answer, answer?.setupIntent?.paymentMethodId);
  },
  async confirmPayment(clientSecret, savedMethodId) {
    const card = savedMethodId ? undefined : readCard();
    if (card === null) return incomplete();
    const first = await askProvider('confirm_payment', { client_secret: clientSecret, payment_method: savedMethodId, card });
    const result = await finishPayment(clientSecret, first);
    if (result.error) return { error: result.error };
    return { id: result.payment.paymentMethod.id, detail: { status: result.payment.status } };
  },
  async handleNextAction(clientSecret) {
    const result = await finishPayment(clientSecret, await readPayment(clientSecret));
    if (result.error) return { error: result.error };
    return { id: result.payment.id, detail: { status: result.payment.status } };
  },
  readPayment: async clientSecret => (await lookUp(() => readPayment(clientSecret)))?.paymentIntent?.status ?? null,
};
