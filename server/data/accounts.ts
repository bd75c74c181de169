import type { Account } from '../common/account.ts';
import { dateOf, timeText } from '../common/dates.ts';
import { emptyPayments } from '../common/payments.ts';
import { emptyPlan } from '../common/plan.ts';
import { payersOf } from './payers.ts';
import type { Market, User } from './records.ts';

const countries = { SE: 'Sweden', FR: 'France', UK: 'United_Kingdom', US: 'USA' } as const;
const languages = { SE: 'sv', FR: 'fr', UK: 'en', US: 'en' } as const;

/** A patient of the market who has only just signed up. */
export function newUser(id: number, market: Market, email: string | null): User {
  const [payer] = payersOf(market);
  if (!payer) throw new Error(`no payer in ${market}`);
  return {
    id,
    email,
    first_name: '',
    last_name: '',
    preferred_name: null,
    state: 'in_first_health_form',
    unsubscribed: false,
    created_at: timeText(Date.now()),
    language_code: languages[market],
    invited_by_id: null,
    current_course_strategy: 'default',
    payer: market === 'UK' ? { id: 399, name: 'No payer yet', category: 'public_sector' } : payer,
    treatment_pause: null,
    account_alerts: [],
    covered: false,
    free_trial: false,
    avatars: { small: null, medium: null, large: null },
    groups: { eligibility: { eligible: false, reason: 'not_eligible' }, card_dismissed: false },
    patient_profile: {
      country: countries[market],
      phone_number: null,
      zip_code: null,
      birthday: null,
      us_state: null,
      therapist_id: null,
      health_care_provider_id: null,
      affiliate_id: null,
      gdpr_consent: false,
      boa_consent: false,
      health_journal: null,
      research_consent_state: 'unanswered',
      research_consent_answered_at: null,
      groups_tac_accepted_at: null,
      daily_reminder_enabled: false,
      daily_reminder_time: null,
      groups_push_enabled: true,
      in_self_care: false,
      stripe_customer_id: null,
      stripe_subscription_id: null,
      stripe_subscription_status: null,
      messages_disabled: false,
      physical_examination_pending: false,
      pt_on_demand_enabled: false,
      exercise_badge_ab_test_inclusion: false,
      feature_flags: [],
      end_treatment_at: null,
    },
  };
}

/** An account in which nothing has happened yet. */
export function newAccount(user: User, key: string, newId: () => number): Account {
  const madeOn = dateOf(new Date());
  return {
    id: user.id,
    key,
    roles: ['patient'],
    password: null,
    passwordExpired: false,
    closed: false,
    about: 'signed up here',
    user,
    madeOn,
    today: null,
    plan: emptyPlan(newId, 0, madeOn),
    comments: [],
    pushTokens: [],
    needsExamination: false,
    dropIn: { enabled: false, available: false, session: null },
    needsPremium: false,
    earlierJoints: [],
    waitingIntake: null,
    appointments: [],
    calls: { video: [], voice: [] },
    goals: [],
    messages: [],
    coverage: { plan: null, insurance: null, trialDays: 7, clinics: [], clinic: null, doctor: null, checks: [] },
    payments: emptyPayments(),
    later: [],
  };
}
