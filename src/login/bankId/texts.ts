import type { TranslationKey } from '@/localisation/textKeys';

import type { BankIdApiError, BankIdErrorCode } from './errors';
import type { BankIdProgressStatus } from './requests';

const progressTexts: Partial<Record<BankIdProgressStatus, TranslationKey>> = {
  OUTSTANDING_TRANSACTION: 'TRANSLATION.SIGNUP.BANKID_PROGRESS.OUTSTANDING_TRANSACTION',
  NO_CLIENT: 'TRANSLATION.SIGNUP.BANKID_PROGRESS.OUTSTANDING_TRANSACTION',
  USER_SIGN: 'TRANSLATION.SIGNUP.BANKID_PROGRESS.USER_SIGN',
};

/** What the patient has to do on the other device, if anything. */
export const getProgressStatusTranslationKey = (status: BankIdProgressStatus) => progressTexts[status];

/** The number that the patient tells our support, for failures that only we can mend. */
const supportCodes: Partial<Record<BankIdErrorCode, number>> = {
  INVALID_PARAMETERS: 30,
  INTERNAL_ERROR: 40,
  RETRY: 50,
  ACCESS_DENIED_RP: 60,
};

export function getApiErrorTranslation({ code }: BankIdApiError): {
  translateMessage: TranslationKey;
  translateMessageParams?: { code: number };
} {
  const supportCode = supportCodes[code];
  return supportCode
    ? { translateMessage: 'TRANSLATION.SIGNUP.BANKID_ERRORS.INTERNAL_ERROR', translateMessageParams: { code: supportCode } }
    : {
        translateMessage: `TRANSLATION.SIGNUP.BANKID_ERRORS.${code as Exclude<BankIdErrorCode, 'RETRY' | 'INVALID_PARAMETERS' | 'ACCESS_DENIED_RP'>}`,
      };
}
