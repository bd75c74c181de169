import { z } from 'zod';

import { assertSuccess, parseJSON, schemaResponseHandler, StatusCode } from '@/core/server/answers';
import type { Api } from '@/core/server/api';
import { ApiError } from '@/core/server/errors';
import { path } from '@/core/server/path';

/** The card provider refused the request for this customer. */
export class StripeBadRequestError extends ApiError {
  constructor() {
    super('StripeBadRequestError', false, undefined, 'Bad stripe subscription id');
  }
}

const paymentIntentSchema = z.object({
  client_secret: z.string(),
  status: z.enum([
    'requires_payment_method',
    'requires_confirmation',
    'requires_action',
    'processing',
    'requires_capture',
    'canceled',
    'succeeded',
  ]),
});
const invoiceSchema = z.object({
  id: z.string(),
  status: z.enum(['draft', 'open', 'paid', 'uncollectible', 'void']),
  payment_intent: paymentIntentSchema.nullable(),
  hosted_invoice_url: z.string().nullable(),
});
export type Invoice = z.infer<typeof invoiceSchema>;

const invoicePage = schemaResponseHandler(z.object({ has_more: z.boolean(), data: z.array(invoiceSchema).optional() }));

/** All invoices of the patient, newest first; the server gives them a hundred at a time. */
export async function getSelfcareInvoices(api: Api): Promise<Invoice[]> {
  const invoices: Invoice[] = [];
  for (;;) {
    const query = { limit: 100, starting_after: invoices.at(-1)?.id, 'expand[]': 'data.payment_intent' };
    const { has_more, data = [] } = await api('stripe/invoices', { method: 'GET', query }, invoicePage);
    invoices.push(...data);
    if (!has_more || data.length === 0) return invoices;
  }
}

const cardPaymentMethodSchema = z.object({
  id: z.string(),
  card: z.object({ brand: z.string(), exp_month: z.number(), exp_year: z.number(), last4: z.string() }).optional(),
});
export type CardPaymentMethod = z.infer<typeof cardPaymentMethodSchema>;
const paymentMethodsSchema = z.object({ data: z.array(cardPaymentMethodSchema) });

/** The saved card, if there is one. */
export const getSelfcarePaymentMethods = (api: Api): Promise<CardPaymentMethod | undefined> =>
  api('stripe/payment_methods', { method: 'GET', query: { type: 'card' } }, async answer => {
    if (answer.status === StatusCode.BadRequest) throw new StripeBadRequestError();
    return (await parseJSON(answer, paymentMethodsSchema, assertSuccess)).data[0];
  });

const planSchema = z.object({
  status: z.enum(['active', 'inactive', 'deleted']),
  is_free_trial: z.boolean(),
  started_on: z.string(),
  expires_on: z.string(),
});

/** The patient's US plan; null when there is none. */
export const fetchCurrentSubscription = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/subscriptions/current`, { method: 'GET' }, async answer =>
    answer.status === StatusCode.NotFound ? null : parseJSON(answer, planSchema, assertSuccess),
  );

const customerSchema = z.object({ last_four: z.string().nullable() });

export const fetchCustomerPayment = (api: Api, patientId: number) =>
  api(path`patients/${patientId}/customer`, { method: 'GET' }, schemaResponseHandler(customerSchema));
