import { translate } from '@/localisation/translate';
import type { CardError } from '@/platform/cards';

import type { ErrorDialogParams } from '../root/actions';
import { ApiError } from '../server/errors';

/** The card provider refused a step. Trying again, or another card, may help. */
class CardStepError extends ApiError {
  readonly stripeError: CardError;

  constructor(name: string, stripeError: CardError) {
    super(name, true, JSON.stringify(stripeError));
    this.stripeError = stripeError;
  }
}

export class CreateTokenError extends CardStepError {
  constructor(error: CardError) {
    super('CreateTokenError', error);
  }
}

export class CreatePaymentMethodError extends CardStepError {
  constructor(error: CardError) {
    super('CreatePaymentMethodError', error);
  }
}

export class ConfirmSetupIntentError extends CardStepError {
  constructor(error: CardError) {
    super('ConfirmSetupIntentError', error);
  }
}

export class ConfirmPaymentError extends CardStepError {
  constructor(error: CardError) {
    super('ConfirmPaymentError', error);
  }
}

export class HandleCardActionError extends CardStepError {
  constructor(error: CardError) {
    super('HandleCardActionError', error);
  }
}

function messageOf({ localizedMessage, message }: CardError) {
  // The provider's own text names a code here that tells the patient nothing.
  if (localizedMessage?.includes('requires_payment_method')) return translate('TRANSLATION.SELFCARE.STRIPE_AUTH_ERROR');
  return localizedMessage || message;
}

/** What the error dialog says after a failed payment: the second argument of `escalateError`. */
export function getErrorModalConfig(error: unknown, { onClose }: { onClose?: () => void } = {}): ErrorDialogParams {
  return {
    buttonsStyle: { flexDirection: 'column' },
    // Only a refusal counts as a failed payment: when an answer is lost or late, the money may have been taken.
    ...(error instanceof CardStepError && {
      translateHeader: 'TRANSLATION.PAYMENT.PAYMENT_DETAILS_SCREEN.ERROR.CC_ERROR',
      analyticsParams: { stripeError: error.stripeError.code, declineCode: error.stripeError.declineCode },
      message: messageOf(error.stripeError),
    }),
    onClose,
  };
}
