import { ApiError } from '../server/errors';

/** The payment provider refused the request for this customer: there is nothing to list. */
export class StripeBadRequestError extends ApiError {
  constructor() {
    super('StripeBadRequestError', false, undefined, 'Bad stripe subscription id');
  }
}
