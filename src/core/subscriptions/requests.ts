import { z } from 'zod';

import { randomId } from '@/platform/randomId';

import { fetchAllPages } from '../payments/fetchAllPages';
import { StripeBadRequestError } from '../payments/stripeBadRequest';
import { assertSuccess, parseJSON, schemaResponseHandler, StatusCode } from '../server/answers';
import type { Api } from '../server/api';
import { path } from '../server/path';
import { transformedSubscription, type SelfCareSubscription } from './subscription';

const pageSchema = z.object({ has_more: z.boolean(), data: z.array(transformedSubscription) });

/** Every subscription that the patient ever had, newest first. */
export const getSelfcareSubscription = (api: Api): Promise<SelfCareSubscription[]> =>
  fetchAllPages(starting_after =>
    api('stripe/subscriptions', { method: 'GET', query: { limit: 100, status: 'all', starting_after } }, answer => {
      if (answer.status === StatusCode.BadRequest) throw new StripeBadRequestError();
      return parseJSON(answer, pageSchema, assertSuccess);
    }),
  );

const change = (api: Api, subscriptionId: string, body: { cancel_at_period_end: boolean } | { coupon: string }) =>
  api(
    path`stripe/subscriptions/${subscriptionId}`,
    { method: 'PUT', body: { idempotency_key: randomId(), ...body } },
    schemaResponseHandler(transformedSubscription),
  );

/** The plan runs until the end of what is paid. */
export const cancelSelfcareSubscription = (api: Api, subscriptionId: string) => change(api, subscriptionId, { cancel_at_period_end: true });

export const reActivateSelfcareSubscription = (api: Api, subscriptionId: string) =>
  change(api, subscriptionId, { cancel_at_period_end: false });

export const addCouponToSelfcareSubscription = (api: Api, subscriptionId: string, couponId: string) =>
  change(api, subscriptionId, { coupon: couponId });
