import { z } from 'zod';

import type { SignInResult } from '@/core/root/actions';
import { AssertStatus, parseJSON, StatusCode } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { UnexpectedStatus } from '@/core/server/errors';
import { handleAuthResponse } from '@/core/session/requests';
import { trace } from '@/core/telemetry/trace';

import { BankIdApiError, bankIdErrorCodeSchema } from './errors';

const sessionSchema = z.object({ order_reference: z.string(), auto_start_token: z.string() });
/** An order at BankID: the reference names it to the server, the token opens the BankID app with it. */
export type BankIdSession = z.output<typeof sessionSchema>;

const progressSchema = z.object({
  legacy_progress_status: z.enum(['COMPLETE', 'USER_SIGN', 'OUTSTANDING_TRANSACTION', 'NO_CLIENT', 'STARTED']),
});
type Progress = z.output<typeof progressSchema>;
export type BankIdProgressStatus = Progress['legacy_progress_status'];

const failureSchema = z.object({ legacy_progress_status: bankIdErrorCodeSchema });

/** Starts an order: for the BankID app on this device, or for the owner of the personal number on whichever device. */
export const bankIdInitSession = (authApi: Api, personalNumber?: string) =>
  authApi('bankid/start', { method: 'POST', body: personalNumber ? { personal_number: personalNumber.replace('-', '') } : {} }, answer =>
    parseJSON(answer, sessionSchema, AssertStatus.OK),
  );

/** Asks how the order stands, and gives the sign-in once the patient has signed. */
export const bankIdSignIn = (authApi: Api, orderReference: string) =>
  authApi<Progress | SignInResult>(
    'bankid/sign_in',
    { method: 'POST', body: { order_reference: orderReference, country_code: 'SE' } },
    async answer => {
      const { status } = answer;
      if (status === StatusCode.OK) return handleAuthResponse(answer);
      if (status === StatusCode.Accepted) {
        const progress = await parseJSON(answer, progressSchema, null);
        trace('bank-id', 'bankIdSignIn status 202', 'debug', progress);
        return progress;
      }
      if (status === StatusCode.BadGateway) {
        const failure = await parseJSON(answer, failureSchema, null);
        trace('bank-id', 'bankIdSignIn status 502', 'debug', failure);
        throw new BankIdApiError(failure.legacy_progress_status);
      }
      throw new UnexpectedStatus(status, [StatusCode.Accepted, StatusCode.OK, StatusCode.BadGateway], answer.request);
    },
  );
