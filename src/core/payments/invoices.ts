import { z } from 'zod';

import { schemaResponseHandler } from '../server/answers';
import type { Api } from '../server/api';
import { fetchAllPages } from './fetchAllPages';

const upcomingInvoiceSchema = z.object({
  status: z.enum(['draft', 'open', 'paid', 'uncollectible', 'void']),
  /** What is to be paid, after discounts. */
  total: z.number(),
  subtotal: z.number(),
  created: z.number(),
  subscription: z.string().nullable(),
  next_payment_attempt: z.number().nullable(),
  period_end: z.number().nullable(),
  lines: z.object({ data: z.array(z.object({ period: z.object({ start: z.number(), end: z.number() }) })) }),
});
export type UpcomingInvoice = z.infer<typeof upcomingInvoiceSchema>;

const paymentIntentSchema = z.object({
  client_secret: z.string(),
  /** The card of the last try. The provider sends its id, or its whole record. */
  payment_method: z.union([z.string(), z.object({ id: z.string() }).transform(({ id }) => id)]).nullish(),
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

export const invoiceSchema = upcomingInvoiceSchema.extend({
  id: z.string(),
  payment_intent: paymentIntentSchema.nullable(),
  /** The provider's own page for this invoice. Null if it is not a web address: the app opens it. */
  hosted_invoice_url: z
    .string()
    .nullable()
    .transform(address => (/^https?:\/\//i.test(address ?? '') ? address : null)),
});
export type Invoice = z.infer<typeof invoiceSchema>;

const invoicePage = schemaResponseHandler(z.object({ has_more: z.boolean(), data: z.array(invoiceSchema).optional() }));

/** The patient's invoices, newest first. */
export const getSelfcareInvoices = (api: Api, filter: { subscription?: string; status?: 'paid' } = {}): Promise<Invoice[]> =>
  fetchAllPages(starting_after => {
    const query = { limit: 100, starting_after, ...filter, 'expand[]': 'data.payment_intent' };
    return api('stripe/invoices', { method: 'GET', query }, invoicePage);
  });

/** Whether this payment can still be made, with any card: the money is neither taken nor on its way. */
export const isToPay = (payment: Invoice['payment_intent']) =>
  ['requires_payment_method', 'requires_confirmation', 'requires_action'].includes(payment?.status ?? '');

type OpenInvoice = Invoice & { payment_intent: NonNullable<Invoice['payment_intent']> };

/**
 * The unpaid invoice of this subscription. Those of earlier ones are left out: the invoice of a purchase that failed may stay open for
 * ever, and a patient whose second try succeeded would pay for both.
 */
export async function getOpenInvoice(api: Api, subscription: string): Promise<OpenInvoice | null> {
  const isPayable = (invoice: Invoice): invoice is OpenInvoice =>
    invoice.status === 'open' && Boolean(invoice.payment_intent?.client_secret) && isToPay(invoice.payment_intent);
  return (await getSelfcareInvoices(api, { subscription })).find(isPayable) ?? null;
}

interface Change {
  price?: string;
  subscription_proration_behavior?: 'always_invoice';
  /** The coupon's id, not the promotion code's. */
  coupon?: string;
}

/** What the next invoice would be, also after a change of the plan. */
export const getUpcomingInvoiceSelfcare = (api: Api, change: Change = {}): Promise<UpcomingInvoice> =>
  api('stripe/invoice', { method: 'GET', query: { ...change } }, schemaResponseHandler(upcomingInvoiceSchema));
