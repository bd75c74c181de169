import { z } from 'zod';

import { schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { ApiError } from '../server/errors';
import { fetchAllPages } from './fetchAllPages';

const priceSchema = z.object({
  id: z.string(),
  currency: z.string().toUpperCase(),
  unit_amount: z.number(),
  product: z.object({
    metadata: z.object({
      selfcare: z.string().optional(),
      premium_type: z.string().optional(),
      type: z.literal('pt_on_demand').optional(),
    }),
  }),
  recurring: z.object({ interval: z.string(), interval_count: z.number().optional() }).nullable(),
});
export type StripePrice = z.infer<typeof priceSchema>;

/** One way to pay for a plan. Amounts are in öre or cents; a month's share of a year is not rounded. */
export interface PricePackage {
  id: string;
  currency: string;
  /** Months that one payment covers. */
  intervalCount: number;
  interval: string;
  price: number;
  monthPrice: number;
  /** What a year costs less than twelve months. */
  discount?: number;
}
export interface PlanPrices {
  month: PricePackage;
  year: PricePackage;
}

const pricePage = schemaResponseHandler(z.object({ has_more: z.boolean(), data: z.array(priceSchema) }));

export const getPrices = (api: Api, type: 'recurring' | 'one_time'): Promise<StripePrice[]> =>
  fetchAllPages(starting_after => {
    const query = { 'expand[]': 'data.product', limit: 100, type, starting_after };
    return api('stripe/prices', { method: 'GET', query }, pricePage);
  });

class MissingPrice extends ApiError {
  constructor(message: string) {
    super('MissingPrice', false, undefined, message);
  }
}

async function getPlanPrices(api: Api, isOfPlan: (price: StripePrice) => boolean): Promise<PlanPrices> {
  const prices = (await getPrices(api, 'recurring')).filter(isOfPlan);
  const month = prices.find(({ recurring }) => recurring?.interval === 'month');
  const year = prices.find(({ recurring }) => recurring?.interval === 'year');
  if (!month || !year) throw new MissingPrice('Month or year does not exist');
  return {
    month: {
      id: month.id,
      currency: month.currency,
      intervalCount: month.recurring?.interval_count ?? 1,
      interval: 'month',
      price: month.unit_amount,
      monthPrice: month.unit_amount,
    },
    year: {
      id: year.id,
      currency: year.currency,
      intervalCount: 12,
      interval: 'year',
      price: year.unit_amount,
      monthPrice: year.unit_amount / 12,
      discount: 12 * month.unit_amount - year.unit_amount,
    },
  };
}

/** Older monthly prices of self-care are still listed, but no longer sold. */
const selfCareMonth = 19_900;

export const getSelfCarePrices = (api: Api) =>
  getPlanPrices(
    api,
    ({ product, recurring, unit_amount }) =>
      product.metadata.selfcare === 'true' && (recurring?.interval !== 'month' || unit_amount === selfCareMonth),
  );

export const getGuidedCarePrices = (api: Api) => getPlanPrices(api, ({ product }) => product.metadata.premium_type === 'guided_care');

/** The price of something that is bought once. */
export async function getOneTimeProductPrice(api: Api, type: 'pt_on_demand'): Promise<StripePrice> {
  const price = (await getPrices(api, 'one_time')).find(({ product }) => product.metadata.type === type);
  if (!price) throw new MissingPrice(`${type} not found!`);
  return price;
}
