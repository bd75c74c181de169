import type { Account } from '../common/account.ts';
import { addDays, dateOf, timeText } from '../common/dates.ts';
import { addMessage } from '../common/messages.ts';
import { addInvoice, addSubscription, type Payments, priceOf, saveCard, unixNow } from '../common/payments.ts';
import { longConversation } from './conversations.ts';
import { clinics } from './insurers.ts';
import type { Appointment, CoveragePlan, Insurance, Joint } from './records.ts';
import { therapistAvatars, therapistId, therapistName } from './therapists.ts';

type Story = (account: Account, newId: () => number) => void;

/** A half-hour appointment at nine o'clock, so many days from today. */
export function appointmentIn(days: number, id: number, more: Partial<Appointment> = {}): Appointment {
  const start = new Date();
  start.setDate(start.getDate() + days);
  start.setHours(9, 0, 0, 0);
  return {
    id,
    address: null,
    mode: 'digital',
    medium: 'video',
    purpose: 'follow_up',
    start_time: timeText(start),
    end_time: timeText(start.getTime() + 1_800_000),
    state: null,
    cents: null,
    currency: null,
    health_care_professional_id: therapistId,
    health_care_professional_full_name: `${therapistName.first_name} ${therapistName.last_name}`,
    health_care_professional_avatar: therapistAvatars,
    health_care_provider_service_id: 5,
    health_care_service_name: 'Fysioterapi',
    payment_method: null,
    modify_appointment_url: `/booking/${id}`,
    ...more,
  };
}

const visa = (account: Account) =>
  saveCard(account, {
    id: `pm_seed_${account.id}`,
    outcome: 'accepted',
    card: { brand: 'visa', exp_month: 12, exp_year: new Date().getFullYear() + 3, last4: '4242' },
  });

function subscribe(account: Account, priceId: string, status: 'active' | 'past_due' = 'active') {
  visa(account);
  const price = priceOf(priceId);
  const subscription = addSubscription(account, price, undefined, unixNow() - 10 * 86_400);
  subscription.status = status;
  account.user.patient_profile.stripe_subscription_status = status;
  const invoice = addInvoice(account, subscription, price.unit_amount, price.unit_amount, subscription.current_period_start);
  const intent = account.payments.intents.at(-1);
  if (status === 'active') invoice.status = 'paid';
  if (intent) intent.status = status === 'active' ? 'succeeded' : 'requires_payment_method';
  return { subscription, intent };
}

/** Monthly receipts of many years, one of them for something else. */
function manyReceipts({ payments }: Account, total: number) {
  const [newest] = payments.invoices;
  if (!newest) return;
  const month = 30 * 86_400;
  payments.invoices = Array.from({ length: total }, (_, index): Payments['invoices'][number] => {
    const period = { start: newest.period.start - index * month, end: newest.period.end - index * month };
    const subscription = index === 5 ? 'sub_somebody_elses' : newest.subscription;
    return index === 0 ? newest : { ...newest, id: `${newest.id}${index}`, created: period.start, period, subscription, intent: null };
  });
}

const course = (course_week: number, location: Joint) => ({ course_week, location });
const insurance = (insurance_company_name: string, status: Insurance['status'], secondary_payer: Insurance | null): Insurance => ({
  status,
  copay_consent: false,
  insurance_company_name,
  member_id: `M${insurance_company_name.length}0042`,
  secondary_payer,
});
const plan = (more: Partial<CoveragePlan>): CoveragePlan => ({
  status: 'active',
  is_free_trial: false,
  started_on: addDays(dateOf(new Date()), -10),
  expires_on: addDays(dateOf(new Date()), 20),
  subscription_started: true,
  subscription_plan: { id: 5 },
  upcoming_subscription_plan: { id: 5, cost_cents: 8900 },
  accumulated_discount_cents: null,
  ...more,
});

/** What stands ready for one seeded patient beside plan and record. */
export const stories: Record<string, Story> = {
  today: (account, newId) => addMessage(account, newId, 'text', { body: 'Hur gick det med övningarna i går?' }),
  dropin: account => Object.assign(account.dropIn, { enabled: true, available: true }),
  chat: account => longConversation(account),
  booking: (account, newId) => {
    account.appointments = [
      appointmentIn(1, 17),
      appointmentIn(-14, newId()),
      appointmentIn(-40, newId(), { medium: 'phone', purpose: 'kick_off' }),
    ];
  },
  clinic: (account, newId) => {
    const visit = {
      mode: 'physical',
      medium: 'face_to_face',
      address: 'Lindgatan 4, Norrvik',
      health_care_service_name: 'Kliniken vid ån',
    } as const;
    account.appointments = [appointmentIn(3, newId(), { ...visit, cents: 25_000, currency: 'sek', payment_method: 'on_site' })];
  },
  explore: account => {
    account.plan.items = [];
    account.needsPremium = true;
    account.earlierJoints = [course(12, 'knee')];
  },
  ended: account => {
    account.plan.items = [];
  },
  offer: account => {
    account.needsPremium = true;
  },
  selfcare: account => {
    subscribe(account, 'price_selfcare_month');
    manyReceipts(account, 130);
    account.earlierJoints = [course(9, 'hip')];
    account.goals = [
      {
        id: 5,
        patient_id: account.id,
        free_text: 'Gå en mil i skogen',
        pain: 2,
        functionality: 20,
        baseline_pain: 7,
        baseline_functionality: 10,
      },
    ];
  },
  yearly: account => subscribe(account, 'price_selfcare_year'),
  guided: account => {
    subscribe(account, 'price_guided_month');
    account.plan.pain = [{ value: 6, week_number: 0 }];
  },
  cancelled: account => {
    subscribe(account, 'price_selfcare_month').subscription.cancel_at_period_end = true;
  },
  unpaid: account => subscribe(account, 'price_selfcare_month', 'past_due'),
  verify: account => {
    const { intent } = subscribe(account, 'price_selfcare_month', 'past_due');
    if (intent) Object.assign(intent, { status: 'requires_action', method: account.payments.methods[0]?.id ?? null });
  },
  switch: account => {
    account.earlierJoints = [course(10, 'knee')];
  },
  us: account => {
    visa(account);
    account.coverage.plan = plan({});
    account.coverage.insurance = insurance('Alder Health', 'eligible', insurance('Birch Health', 'eligible', null));
  },
  'us-trial': account => {
    const expires_on = addDays(dateOf(new Date()), 5);
    account.coverage.plan = plan({
      is_free_trial: true,
      started_on: addDays(expires_on, -7),
      expires_on,
      accumulated_discount_cents: 4450,
    });
  },
  'us-covered': account => {
    account.coverage.insurance = insurance('Cedar Health', 'ineligible', insurance('Alder Health', 'eligible', null));
  },
  'us-clinic': account => {
    account.coverage.clinics = clinics;
  },
};
