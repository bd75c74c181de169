import { ApiError } from '@/core/server/errors';
import { cards } from '@/platform/cards';

import { ConfirmPaymentError, HandleCardActionError } from './cardErrors';

/** Pays with the saved card; gives the id of the payment method. */
export async function clientConfirmPayment(clientSecret: string, paymentMethodId?: string): Promise<string> {
  const answer = await cards.confirmPayment(clientSecret, paymentMethodId);
  if (answer.error) throw new ConfirmPaymentError(answer.error);
  if (answer.id) return answer.id;
  throw new ApiError('ConfirmPaymentBadResultError', false, `Missing payment paymentMethod${JSON.stringify(answer.detail)}`);
}

/** Leads the patient through the bank's own step; gives the id of the payment. */
export async function clientHandleCardAction(clientSecret: string): Promise<string> {
  const answer = await cards.handleNextAction(clientSecret);
  if (answer.error) throw new HandleCardActionError(answer.error);
  if (answer.id) return answer.id;
  throw new ApiError('HandleCardActionBadResultError', false, `Missing payment intent id ${JSON.stringify(answer.detail)}`);
}
