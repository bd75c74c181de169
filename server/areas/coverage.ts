import { randomUUID } from 'node:crypto';

import { Hono } from 'hono';
import { z } from 'zod';

import { type Account, today } from '../common/account.ts';
import { answer, type Call, done, type Env, number, readBody } from '../common/calls.ts';
import { addDays } from '../common/dates.ts';
import { newIntent, saveCard } from '../common/payments.ts';
import { finishOpen } from '../common/plan.ts';
import { invalid, notFound } from '../common/refusal.ts';
import type { World } from '../common/world.ts';
import { clinics, insurerRecord, insurers } from '../data/insurers.ts';
import { marketOf } from '../data/payers.ts';
import type { Coverage, Insurance } from '../data/records.ts';
import type { CardProvider } from './cardProvider.ts';

function insurerOf(id: number) {
  const found = insurers.find(one => one.id === id);
  if (!found) throw notFound('no such insurer');
  return found;
}

const insuranceAt = (
  company: number,
  member_id: string,
  status: Insurance['status'],
  secondary_payer: Insurance | null = null,
): Insurance => ({
  status,
  copay_consent: false,
  insurance_company_name: insurerOf(company).name,
  member_id,
  secondary_payer,
});

export const newCoveragePlan = (account: Account, planId: number): NonNullable<Coverage['plan']> => ({
  status: 'inactive',
  is_free_trial: false,
  started_on: today(account),
  expires_on: today(account),
  subscription_started: false,
  subscription_plan: { id: planId },
  upcoming_subscription_plan: { id: planId, cost_cents: 8900 },
  accumulated_discount_cents: null,
});

/** A trial that has ended goes on as a paid month as soon as there is a card to pay it. */
function payAfterTrial(account: Account) {
  const { plan } = account.coverage;
  const date = today(account);
  if (!plan?.is_free_trial || plan.status !== 'active' || plan.expires_on > date || !account.payments.methods.length) return;
  Object.assign(plan, { is_free_trial: false, started_on: date, expires_on: addDays(date, 30), accumulated_discount_cents: null });
  account.user.free_trial = false;
}

/** The first activation begins the free trial; later ones resume the plan. */
function activate(account: Account) {
  const { coverage } = account;
  const plan = (coverage.plan ??= newCoveragePlan(account, 5));
  if (!plan.subscription_started) {
    Object.assign(plan, { is_free_trial: true, started_on: today(account), expires_on: addDays(today(account), coverage.trialDays) });
    account.user.free_trial = true;
  }
  Object.assign(plan, { status: 'active', subscription_started: true });
  payAfterTrial(account);
  return plan;
}

const update = z.object({
  patient_id: z.int(),
  first_name: z.string(),
  last_name: z.string(),
  birthday: z.iso.date(),
  member_id: z.string(),
  insurance_company_id: z.int(),
  secondary_payer: z.object({ insurance_company_id: z.int(), member_id: z.string() }).optional(),
});

/** Member ids with which the check fails, whatever the insurer. */
const failures: Record<string, string> = {
  WRONG: 'incorrect_patient_details',
  DOWN: 'service_unavailable',
  INACTIVE: 'member_is_inactive',
  ODD: 'unknown',
};

function checkCoverage(body: z.infer<typeof update>): Pick<Coverage['checks'][number], 'outcome' | 'insurance'> {
  const { member_id, insurance_company_id, secondary_payer } = body;
  const cause = failures[member_id];
  if (member_id === 'SLOW') return { outcome: null, insurance: null };
  if (member_id === 'CRASH') return { outcome: { data: 'internal error' }, insurance: null };
  if (cause) return { outcome: { status: 'failure', data: { cause } }, insurance: null };
  const { verdict } = insurerOf(insurance_company_id);
  const secondEligible = secondary_payer?.insurance_company_id === 1;
  const second =
    secondary_payer &&
    insuranceAt(secondary_payer.insurance_company_id, secondary_payer.member_id, secondEligible ? 'eligible' : 'ineligible');
  const insurance = insuranceAt(insurance_company_id, member_id, verdict, second);
  const data = {
    eligible: verdict === 'eligible',
    insurance,
    ...(verdict === 'unknown' && { message: 'company_not_available' }),
    ...(secondary_payer && { secondary_insurance_eligible: secondEligible }),
  };
  return { outcome: { status: 'success', data }, insurance: verdict === 'eligible' || secondEligible ? insurance : null };
}

const contact = z.object({ first_name: z.string(), last_name: z.string(), phone_number: z.string() });
const planBody = z.object({ subscription_plan_id: z.int() });

/** Plans, insurers and clinics of patients in the US. */
export function coverage(world: World, cards: CardProvider) {
  const routes = new Hono<Env>();
  const planOf = (c: Call) => {
    const { plan } = c.var.patient.coverage;
    if (!plan) throw notFound('no plan');
    return plan;
  };

  routes.get('/web/patients/:id/subscriptions/current', c => answer(c, planOf(c)));
  routes.get('/web/patients/:id/subscriptions/recommended_plan', c => answer(c, { id: 5 }));
  routes.post('/web/patients/:id/subscriptions', async c => {
    const { patient } = c.var;
    const { subscription_plan_id: id } = await readBody(c, planBody);
    patient.coverage.plan ??= newCoveragePlan(patient, id);
    return answer(c, { subscription_plan: { id } });
  });
  routes.put('/web/patients/:id/subscriptions/activate', async c => {
    const { subscription_plan_id: id } = await readBody(c, planBody);
    const plan = activate(c.var.patient);
    plan.subscription_plan = { id };
    return answer(c, plan);
  });
  routes.put('/web/patients/:id/subscriptions/deactivate', c => answer(c, Object.assign(planOf(c), { status: 'inactive' })));

  routes.get('/web/patients/:id/customer', c => {
    const card = c.var.patient.payments.methods[0]?.card;
    return answer(c, { has_card: Boolean(card), last_four: card?.last4 ?? null, provider: card?.brand ?? null });
  });
  routes.post('/web/setup_intent', async c => {
    await readBody(c, z.object({ patient_id: z.int() }));
    return answer(c, { client_secret: newIntent(c.var.patient, null).secret });
  });
  routes.post('/web/patients/:id/customer/update_payment_method', async c => {
    const { patient } = c.var;
    const { payment_method_id } = await readBody(c, z.object({ payment_method_id: z.string() }));
    saveCard(patient, cards.method(patient, payment_method_id));
    if (patient.coverage.plan?.subscription_started === false) activate(patient);
    payAfterTrial(patient);
    finishOpen(patient, 'update_payment_method');
    return answer(c, { status: 'success' });
  });

  routes.get('/web/us_insurance/potential_payers', c => {
    // Unsorted, as the real list is.
    const listed = c.req.query('filter') === 'recommended' ? insurers.slice(0, 6) : insurers;
    return answer(c, [...listed.slice(3), ...listed.slice(0, 3)].map(insurerRecord));
  });
  routes.get('/web/us_insurance/payers/:insurerId{\\d+}', c => answer(c, insurerRecord(insurerOf(number(c, 'insurerId')))));
  routes.post('/web/us_insurance/verify_payer/:insurerId{\\d+}', async c => {
    await readBody(c, z.object({ patient_id: z.int(), zip_code: z.string().optional() }));
    const { trialDays } = insurerOf(number(c, 'insurerId'));
    c.var.patient.coverage.trialDays = trialDays || 7;
    const supported = trialDays === undefined;
    return answer(c, {
      supported,
      ...(!supported && { unsupported_reason: 'not_contracted' }),
      eligible_for_free_trial: Boolean(trialDays),
      free_trial_days: trialDays ?? 0,
    });
  });

  routes.put('/web/us_insurance/patient_insurance/:id/update_primary_insurance', async c => {
    const { insurance_company_id: id } = await readBody(c, z.object({ insurance_company_id: z.int() }));
    c.var.patient.coverage.insurance = insuranceAt(id, '', 'unknown');
    return answer(c, { id });
  });
  routes.get('/web/us_insurance/patient_insurance/:id{\\d+}', c => {
    const { insurance } = c.var.patient.coverage;
    return answer(c, { insurance_found: insurance !== null, data: insurance });
  });
  routes.put('/web/us_insurance/patient_insurance/:id/copay_consent', async c => {
    await readBody(c, z.object({ copay_consent: z.literal(true) }));
    const { insurance } = c.var.patient.coverage;
    if (!insurance) throw notFound('no insurance');
    insurance.copay_consent = true;
    return done(c);
  });
  routes.post('/web/us_insurance/update_insurance_data', async c => {
    const check = { token: randomUUID(), asked: 0, ...checkCoverage(await readBody(c, update)) };
    c.var.patient.coverage.checks.push(check);
    return answer(c, { polling_token: check.token });
  });
  routes.get('/web/async_results/:token', c => {
    const { patient } = c.var;
    const check = world.owned(patient, account => account.coverage.checks.find(one => one.token === c.req.param('token')));
    check.asked += 1;
    if (!check.outcome || check.asked <= world.settings.async_processing_answers) return answer(c, { status: 'processing' });
    if (check.insurance) {
      patient.coverage.insurance = check.insurance;
      patient.user.covered = true;
    }
    return answer(c, check.outcome);
  });

  routes.get('/web/us_provider_group_clinics', c => answer(c, c.var.patient.coverage.clinics));
  routes.get('/web/patients/:id/us_provider_group_profile', c => {
    const { patient } = c.var;
    if (!patient.coverage.clinic) throw notFound('no clinic');
    return answer(c, { patient_id: patient.id, us_provider_group_clinic: { name: patient.coverage.clinic } });
  });
  routes.put('/web/patients/:id/us_provider_group_clinic', async c => {
    const { patient } = c.var;
    const { us_provider_group_id: id } = await readBody(c, z.object({ us_provider_group_id: z.int() }));
    const clinic = clinics.find(one => one.id === id);
    if (!clinic || marketOf(patient.user) !== 'US') throw invalid('this clinic is not on offer');
    patient.coverage.clinic = clinic.name;
    return done(c);
  });

  routes.get('/web/patients/:id/us_doctor_contact_info', c => {
    const { doctor } = c.var.patient.coverage;
    if (!doctor) throw notFound('no doctor');
    return answer(c, doctor);
  });
  routes.put('/web/patients/:id/us_doctor_contact_info', async c => {
    c.var.patient.coverage.doctor = await readBody(c, contact);
    finishOpen(c.var.patient, 'book_medical_referral_meeting');
    return done(c);
  });

  return routes;
}
