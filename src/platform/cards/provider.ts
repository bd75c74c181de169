import { localServer } from '../localServer';
import { ask } from './ask';
import type { CardError } from './types';
import { cardWords } from './words';

export interface Payment {
  id: string;
  status: string;
  paymentMethod: { id: string };
}

/** The answers of the simulated provider that the operations read. */
export interface ProviderAnswer {
  error?: CardError;
  token?: { id: string };
  paymentMethod?: { id: string };
  setupIntent?: { paymentMethodId: string };
  paymentIntent?: Payment;
  bank_page?: string;
}

export const refusal = (code: string, message: string): { error: CardError } => ({ error: { code, message, localizedMessage: message } });

/** The provider's own words are English. */
function inWords(error: CardError): CardError {
  const { cardDeclined, cardWithoutFunds } = cardWords();
  return { ...error, localizedMessage: error.declineCode === 'insufficient_funds' ? cardWithoutFunds : cardDeclined };
}

/** In milliseconds. A look-up is tried again soon, so it waits less. */
const patience = { step: 30_000, lookUp: 10_000 };

/** Does a step, or looks something up when there is no body. */
export async function askProvider(path: string, body?: object): Promise<ProviderAnswer | null> {
  const server = localServer();
  if (!server) return null;
  const step = { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify(body) };
  const answer = await ask<ProviderAnswer>(`${server}/card/${path}`, body ? step : {}, body ? patience.step : patience.lookUp);
  return answer?.error ? { error: inWords(answer.error) } : answer;
}
