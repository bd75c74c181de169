import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { html } from 'hono/html';
import { z } from 'zod';

import { answer, type Call, type Env, number, readBody } from '../common/calls.ts';
import { timeText } from '../common/dates.ts';
import { document } from '../common/document.ts';
import { payInvoice } from '../common/payments.ts';
import { notFound, Refusal } from '../common/refusal.ts';
import type { Tokens } from '../common/tokens.ts';
import type { World } from '../common/world.ts';
import { appointmentIn } from '../data/stories.ts';

const titles: Record<string, string> = {
  'password-reset': 'Choose a new password',
  terms: 'Terms of use',
  privacy: 'Privacy policy',
  'data-protection': 'How we protect your data',
  npo: 'Shared medical records',
  telehealth: 'Consent to care at a distance',
  hipaa: 'Notice of privacy practices',
  support: 'Help and contact',
  'exemption-card': 'Exemption card',
  'group-policy': 'Group guidelines',
  research: 'Our research',
  'research-policy': 'Research and your data',
  'quality-register': 'Quality register',
  'app-store': 'Get the newest version',
  invitation: 'You are invited',
  'framsteg/gold': 'Gold',
  'framsteg/silver': 'Silver',
  'framsteg/bronze': 'Bronze',
};
const products: Record<string, { name: string; about: string }> = {
  traningsband: { name: 'Resistance band', about: 'A long band in three strengths, for exercises at the highest level.' },
  kneebrace: { name: 'Knee support', about: 'Keeps the knee warm on walks. Comes in four sizes.' },
};

/** Every page of the shop tells the app where it is. */
const shopReport = html`<script>
  report({ url: location.href, canGoBack: history.length > 1 });
</script>`;

/** A small file with one line of text. */
function pdf(line: string) {
  const text = `BT /F1 18 Tf 60 760 Td (${line.replace(/[^ -~]|[()\\]/g, '')}) Tj ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const start = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(start).padStart(10, '0')} 00000 n \n`;
  });
  return `${file}xref\n0 6\n0000000000 65535 f \n${offsets.join('')}trailer<</Size 6/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`;
}

/** Web pages that the app opens: texts, shop, booking and receipts. */
export function pages(world: World, tokens: Tokens) {
  const routes = new Hono<Env>();

  routes.get('/pages/:name{.+}', c => {
    const title = titles[c.req.param('name')];
    if (!title) throw notFound('no such page');
    const query = Object.entries(c.req.query()).map(([name, value]) => html`<li>${name}: ${value}</li>`);
    return c.html(
      document(
        title,
        html`<p>This page stands in for the real one.</p>
          <ul>
            ${query}
          </ul>`,
      ),
    );
  });

  routes.get('/shop/collections/all', c => {
    const search = new URL(c.req.url).search;
    const links = Object.entries(products).map(
      ([handle, { name }]) => html`<li><a href="/shop/products/${handle}${search}">${name}</a></li>`,
    );
    return c.html(
      document(
        'Shop',
        html`<ul>
            ${links}
          </ul>
          ${shopReport}`,
      ),
    );
  });
  routes.get('/shop/products/:handle', c => {
    const product = products[c.req.param('handle')];
    if (!product)
      return c.html(
        document(
          'Not found',
          html`<p>This product is not in the shop.</p>
            ${shopReport}`,
        ),
        404,
      );
    return c.html(
      document(
        product.name,
        html`<p>${product.about}</p>
          <p><a href="/shop/collections/all">All products</a></p>
          ${shopReport}`,
      ),
    );
  });

  /** The appointment of the patient whose sign-in the app put into the cookies. */
  function booked(c: Call) {
    const token = getCookie(c, 'rkv_auth_type') === 'new' ? getCookie(c, 'rkv_auth_id_token') : undefined;
    const patient = token ? tokens.read(token, world) : undefined;
    if (!patient) throw new Refusal(401, 'Nobody is signed in.');
    const appointment = world.owned(patient, account => account.appointments.find(one => one.id === number(c, 'appointmentId')));
    return { patient, appointment };
  }
  routes.get('/booking/:appointmentId{\\d+}', c => {
    try {
      const { appointment } = booked(c);
      const when = new Date(appointment.start_time).toUTCString();
      return c.html(
        document(
          'Your appointment',
          html`<p>${when}</p>
            <p><button data-action="changed">Move</button> <button data-action="cancelled">Cancel</button></p>
            <p role="status"></p>
            <script>
              let address = location.href;
              for (const button of document.querySelectorAll('button')) {
                button.onclick = async () => {
                  const answer = await fetch(address, { method: 'POST', body: JSON.stringify({ action: button.dataset.action }) });
                  if (answer.ok) {
                    const told = await answer.json();
                    address = '/booking/' + told.appointmentId; // moving makes a new appointment
                    report(told);
                  }
                  document.querySelector('[role=status]').textContent = answer.ok ? 'Done.' : 'Something went wrong. Please try again.';
                };
              }
            </script>`,
        ),
      );
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return c.html(document('Booking', html`<p>${error.message}</p>`), error.status);
    }
  });
  routes.post('/booking/:appointmentId{\\d+}', async c => {
    const { patient, appointment } = booked(c);
    const { action } = await readBody(c, z.object({ action: z.enum(['changed', 'cancelled']) }));
    patient.appointments = patient.appointments.filter(other => other !== appointment);
    if (action === 'cancelled') return answer(c, { appointmentId: null, action });
    const id = world.newId();
    const later = (time: string) => timeText(Date.parse(time) + 86_400_000);
    const { start_time, end_time } = appointment;
    patient.appointments.push(
      appointmentIn(0, id, {
        ...appointment,
        id,
        start_time: later(start_time),
        end_time: later(end_time),
        modify_appointment_url: `/booking/${id}`,
      }),
    );
    return answer(c, { appointmentId: id, action });
  });

  function invoiceOf(c: Call) {
    for (const account of world.accounts.values()) {
      const invoice = account.payments.invoices.find(one => one.id === c.req.param('invoiceId'));
      if (invoice) return { account, invoice };
    }
    throw notFound('no such invoice');
  }
  routes.get('/invoices/:invoiceId', c => {
    const { invoice } = invoiceOf(c);
    const pay = html`<form method="post" action="/invoices/${invoice.id}/pay"><button>Pay</button></form>`;
    return c.html(
      document(
        invoice.status === 'paid' ? 'Receipt' : 'Invoice',
        html`<p>${(invoice.total / 100).toFixed(2)} SEK, ${invoice.status}</p>
          ${invoice.status === 'open' ? pay : ''}
          <p><a id="receipt" href="/invoices/${invoice.id}/receipt.pdf">Download the receipt</a></p>
          <script>
            const link = document.getElementById('receipt');
            link.onclick = event => {
              if (parent === window && !window.ReactNativeWebView) return;
              event.preventDefault();
              report({ downloadUrl: link.href });
            };
          </script>`,
      ),
    );
  });
  routes.post('/invoices/:invoiceId/pay', c => {
    const { account, invoice } = invoiceOf(c);
    if (invoice.status === 'open') payInvoice(account, invoice, () => world.newId());
    return c.redirect(`/invoices/${invoice.id}`, 303);
  });
  routes.get('/invoices/:invoiceId/receipt.pdf', c => {
    const { invoice } = invoiceOf(c);
    return c.body(pdf(`Korvana receipt: ${(invoice.total / 100).toFixed(2)} SEK`), 200, {
      'content-type': 'application/pdf',
      'content-disposition': 'attachment; filename="receipt.pdf"',
    });
  });

  return routes;
}
