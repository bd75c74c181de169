import { z } from 'zod';

import { ApiError } from '@/core/server/errors';

export const bankIdErrorCodeSchema = z.enum([
  'INVALID_PARAMETERS',
  'ALREADY_IN_PROGRESS',
  'ACCESS_DENIED_RP',
  'RETRY',
  'INTERNAL_ERROR',
  'EXPIRED_TRANSACTION',
  'USER_CANCEL',
  'CLIENT_ERR',
  'CERTIFICATE_ERR',
  'CANCELLED',
  'START_FAILED',
]);
export type BankIdErrorCode = z.output<typeof bankIdErrorCodeSchema>;

/** BankID ended the order without a sign-in. */
export class BankIdApiError extends ApiError {
  readonly code: BankIdErrorCode;

  constructor(code: BankIdErrorCode) {
    super('BankIdApiError', code === 'USER_CANCEL', undefined, `Code: ${code}`);
    this.code = code;
  }
}
