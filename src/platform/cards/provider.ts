import { hostWords } from '../host/words';
import { localServer } from '../localServer';
import type { CardError } from './types';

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
  const { cardDeclined, cardWithoutFunds } = hostWords();
  return { ...error, localizedMessage: error.declineCode === 'insufficient_funds' ? cardWithoutFunds : cardDeclined };
}

/** In milliseconds. What is only looked up is soon asked for again. */
const patience = { step: 30_000, lookUp: 10_000 };

/** The provider either does a step or refuses the card. Null: nobody knows what became of the step. */
export async function askProvider(path: string, body?: object): Promise<ProviderAnswer | null> {
  const server = localServer();
  if (!server) return null;
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), body ? patience.step : patience.lookUp);
  try {
    const answer = await fetch(`${server}/card/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: body && { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
      signal: limit.signal,
    });
    if (![200, 402].includes(answer.status)) return null;
    const result = (await answer.json()) as ProviderAnswer;
    return result.error ? { error: inWords(result.error) } : result;
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
  }
}
