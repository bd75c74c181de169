import { cards, type CardAnswer, type CardError } from '@/platform/cards';

import { ApiError, RequestError } from '../server/errors';
import {
  ConfirmPaymentError,
  ConfirmSetupIntentError,
  CreatePaymentMethodError,
  CreateTokenError,
  HandleCardActionError,
} from './cardErrors';

/** Returns the id that the card provider has answered. Throws `Refused` if it refused the step, and a `RequestError` if nobody can tell. */
function idOf(answer: CardAnswer, Refused: new (error: CardError) => ApiError, step: string, missing: string): string {
  if (answer.error === 'unreachable') throw new RequestError('the card provider could not be reached');
  if (answer.error) throw new Refused(answer.error);
  if (answer.id) return answer.id;
  throw new ApiError(`${step}BadResultError`, false, missing + JSON.stringify(answer.detail));
}

/** Makes a token of the card in the mounted card field. */
export const clientCreateToken = async (): Promise<string> =>
  idOf(await cards.createToken(), CreateTokenError, 'CreateToken', 'Missing token id ');

/** Turns a token into a card that can be charged later without the patient. */
export const clientCreatePaymentMethod = async (token: string): Promise<string> =>
  idOf(await cards.createPaymentMethod(token), CreatePaymentMethodError, 'CreatePaymentMethod', 'Missing payment method id ');

/** Saves the card in the mounted card field without a payment; gives its id. */
export const clientConfirmSetupIntent = async (clientSecret: string): Promise<string> =>
  idOf(await cards.confirmSetup(clientSecret), ConfirmSetupIntentError, 'ConfirmSetupIntent', 'Missing payment method id ');

/** Pays with a saved card, else with the one in the mounted card field; gives the id of that card. */
export const clientConfirmPayment = async (clientSecret: string, savedCardId?: string): Promise<string> =>
  idOf(await cards.confirmPayment(clientSecret, savedCardId), ConfirmPaymentError, 'ConfirmPayment', 'Missing payment paymentMethod');

/** Leads the patient through the bank's own step; gives the id of the payment. */
export const clientHandleCardAction = async (clientSecret: string): Promise<string> =>
  idOf(await cards.handleNextAction(clientSecret), HandleCardActionError, 'HandleCardAction', 'Missing payment intent id ');

/** The present status of a payment, in the provider's words. */
export async function clientReadPayment(clientSecret: string): Promise<string> {
  const status = await cards.readPayment(clientSecret);
  if (status === null) throw new RequestError('the card provider could not be reached');
  return status;
}
