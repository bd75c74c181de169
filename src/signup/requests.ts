import { useMemo } from 'react';
import { z } from 'zod';

import { getMarketCountryCode, type Market } from '@/core/config/markets';
import { useAppConfig } from '@/core/root/contexts';
import { AssertStatus, decodeJSON, schemaResponseHandler, StatusCode } from '@/core/server/answers';
import { configurePublicApi, type Api } from '@/core/server/api';
import { UnexpectedStatus } from '@/core/server/errors';

/** The way to the server before anybody is signed in. */
export function usePublicApi(): Api {
  const appConfig = useAppConfig();
  return useMemo(() => configurePublicApi(appConfig), [appConfig]);
}

/** A server that is down says nothing about the address; any other answer but a clear yes means that it is taken. */
export const emailAvailable = (api: Api, email: string) =>
  api('auth/email/', { method: 'GET', query: { email } }, async answer => {
    if (answer.status >= 500) throw new UnexpectedStatus(answer.status, StatusCode.OK, answer.request);
    const body = await decodeJSON(answer);
    return typeof body === 'object' && body !== null && 'available' in body && body.available === true;
  });

/** Whether a French patient has been invited. */
export const validateInvite = (api: Api, market: Market, email: string, phone_number: string) =>
  api(
    'invite/validate/',
    { method: 'POST', body: { email, phone_country_code: getMarketCountryCode(market), phone_number } },
    schemaResponseHandler(z.object({ valid: z.boolean() })),
  );

/** Whether the service covers the place. */
export const verifyUSZipCode = (api: Api, zip_code: string) =>
  api('verify_us_zip_code', { method: 'POST', body: { zip_code } }, schemaResponseHandler(z.object({ available: z.boolean() })));

/** Asks to be told when the service comes to the place. */
export const registerInterest = (api: Api, market: Market, email: string, zip_code: string) =>
  api(
    'interest_registrations',
    { method: 'POST', query: { email, country_code: getMarketCountryCode(market), zip_code } },
    AssertStatus.OK,
  );
