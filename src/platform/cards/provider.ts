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

const unreachable = () => refusal('provider_unreachable', hostWords().noCardService);

/** Every failure is an answer with an error, as a refused card is. */
export async function askProvider(path: string, body?: object): Promise<ProviderAnswer> {
  const server = localServer();
  if (!server) return unreachable();
  try {
    const answer = await fetch(`${server}/card/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: body && { 'content-type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    const content = (await answer.json()) as ProviderAnswer;
    return answer.ok || content.error ? content : unreachable();
  } catch {
    return unreachable();
  }
}
