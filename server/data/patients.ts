import { type Account, today } from '../common/account.ts';
import { addDays, dateOf, daysFromNow } from '../common/dates.ts';
import { merge } from '../common/merge.ts';
import { addActivity, addExercise, emptyPlan, followCalendar } from '../common/plan.ts';
import { newAccount, newUser } from './accounts.ts';
import { greet } from './conversations.ts';
import { journal } from './journal.ts';
import { stories } from './stories.ts';
import { therapistId } from './therapists.ts';
import type { Joint, Market, PatientProfile, PlannedActivity, User } from './records.ts';

interface Seed {
  id: number;
  name: string;
  first: string;
  market?: Market;
  joint?: Joint;
  side?: 'left' | 'right';
  about: string;
  /** Week and day of the plan; week 2, day 3 unless given. */
  week?: number;
  day?: number;
  /** Open activities beside the day's exercises. */
  open?: string[];
  user?: Partial<Omit<User, 'patient_profile'>>;
  profile?: Partial<PatientProfile>;
  roles?: string[];
}

const reports = ['weekly_health_report', 'w1_health_report', 'followup_health_report'];
const unanswered: Partial<PatientProfile> = { research_consent_state: 'unanswered', research_consent_answered_at: null };
const consentsUnanswered = { ...unanswered, boa_consent: false };
const beforeIntake: Pick<Seed, 'user' | 'profile' | 'week'> = {
  week: 0,
  user: { state: 'in_first_health_form' },
  profile: { ...consentsUnanswered, therapist_id: null },
};
const dayFromToday = (days: number) => addDays(dateOf(new Date()), days);
const nextSunday = () => dayFromToday(7 - new Date().getDay());

const seeds = (): Seed[] => [
  {
    id: 101,
    name: 'today',
    first: 'Astrid',
    joint: 'knee',
    side: 'right',
    about: 'a full day: exercises of every kind, a lesson, a functional test',
    open: ['text_lesson', 'functional_test'],
  },
  {
    id: 102,
    name: 'knee',
    first: 'Bengt',
    joint: 'knee',
    side: 'right',
    about: 'all three health reports, consents unanswered',
    week: 4,
    open: reports,
    profile: consentsUnanswered,
  },
  {
    id: 103,
    name: 'hip',
    first: 'Cecilia',
    joint: 'hip',
    side: 'left',
    about: 'first week, all three health reports',
    week: 1,
    day: 5,
    open: reports,
    profile: consentsUnanswered,
  },
  {
    id: 104,
    name: 'hand',
    first: 'David',
    joint: 'hand',
    side: 'left',
    about: 'all three health reports for a hand',
    week: 4,
    open: reports,
    profile: consentsUnanswered,
  },
  {
    id: 105,
    name: 'back',
    first: 'Eva',
    joint: 'lower_back',
    about: 'all three health reports for the back',
    week: 10,
    open: reports,
    profile: unanswered,
  },
  {
    id: 106,
    name: 'neck',
    first: 'Folke',
    joint: 'neck',
    about: 'all three health reports for the neck',
    week: 6,
    open: reports,
    profile: { research_consent_state: 'maybe_later' },
  },
  { id: 107, name: 'blank', first: 'Greta', about: 'no health journal and no physiotherapist', profile: { therapist_id: null } },
  {
    id: 108,
    name: 'halfway',
    first: '',
    about: 'signed up, but without names, phone and consent',
    ...beforeIntake,
    profile: { ...beforeIntake.profile, gdpr_consent: false, phone_number: null },
    user: { ...beforeIntake.user, last_name: '' },
  },
  { id: 109, name: 'new', first: 'Hugo', about: 'before the first health questions', ...beforeIntake },
  { id: 110, name: 'dropin', first: 'Ingrid', about: 'before the first health questions, drop-in call offered', ...beforeIntake },
  {
    id: 111,
    name: 'payer34',
    first: 'Johan',
    about: 'before the first health questions, payer 34',
    ...beforeIntake,
    user: { ...beforeIntake.user, payer: { id: 34, name: 'Pandrik', category: 'public_sector' } },
  },
  {
    id: 112,
    name: 'intro',
    first: 'Karin',
    joint: 'knee',
    side: 'right',
    about: 'introduction week, examination pending',
    week: 0,
    open: ['introduction', 'meet_your_pt', 'physical_examination', 'functional_test'],
    user: { state: 'in_introduction' },
    profile: { physical_examination_pending: true },
  },
  {
    id: 113,
    name: 'custom',
    first: 'Lars',
    joint: 'hip',
    side: 'right',
    about: 'waits for a plan of their own',
    week: 0,
    user: { state: 'in_introduction', current_course_strategy: 'custom' },
  },
  { id: 114, name: 'chat', first: 'Monika', joint: 'knee', side: 'left', about: 'forty messages of every kind' },
  { id: 115, name: 'booking', first: 'Nils', joint: 'knee', side: 'left', about: 'video appointment tomorrow, two past ones' },
  {
    id: 116,
    name: 'clinic',
    first: 'Olga',
    joint: 'hip',
    side: 'right',
    about: 'visit at a clinic in three days, with a fee',
    open: ['payment_details', 'npo_consent'],
    user: { payer: { id: 138, name: 'Ostrel', category: 'public_sector' } },
  },
  {
    id: 117,
    name: 'join',
    first: 'Per',
    joint: 'knee',
    side: 'right',
    about: 'may join a group',
    user: { groups: { eligibility: { eligible: true, reason: 'eligible' }, card_dismissed: false } },
  },
  {
    id: 118,
    name: 'group',
    first: 'Rut',
    joint: 'knee',
    side: 'right',
    about: 'member of an ongoing group',
    user: {
      groups: { eligibility: { eligible: false, reason: 'member_of_a_group' }, membership: { id: 3118 }, card_dismissed: false },
    },
    profile: { groups_tac_accepted_at: '2024-05-03T09:15:00+02:00' },
  },
  {
    id: 119,
    name: 'explore',
    first: 'Sven',
    joint: 'knee',
    side: 'right',
    about: 'explores after a treatment, chat closed',
    user: { state: 'explore' },
    profile: { messages_disabled: true },
  },
  {
    id: 120,
    name: 'offer',
    first: 'Tove',
    joint: 'knee',
    side: 'right',
    about: 'self-care offer, chat closed',
    week: 12,
    open: ['self_care_activation'],
    profile: { messages_disabled: true },
  },
  {
    id: 121,
    name: 'locked',
    first: 'Ulf',
    joint: 'hip',
    side: 'left',
    about: 'locked until a payment method is given',
    open: ['update_payment_method'],
  },
  {
    id: 122,
    name: 'selfcare',
    first: 'Vera',
    joint: 'knee',
    side: 'right',
    about: 'monthly self-care, a goal and a long history',
    week: 13,
    open: ['weekly_health_report'],
    profile: { in_self_care: true, messages_disabled: true, feature_flags: ['TREATMENT_SWITCHING_ENABLED'] },
  },
  { id: 123, name: 'yearly', first: 'Wilma', joint: 'knee', side: 'right', about: 'yearly self-care', profile: { in_self_care: true } },
  {
    id: 124,
    name: 'guided',
    first: 'Yngve',
    joint: 'shoulder',
    side: 'right',
    about: 'monthly guided care, all three health reports',
    week: 5,
    open: reports,
    profile: { in_self_care: true },
  },
  {
    id: 125,
    name: 'cancelled',
    first: 'Åsa',
    joint: 'knee',
    side: 'left',
    about: 'self-care that ends with the period',
    profile: { in_self_care: true },
  },
  {
    id: 126,
    name: 'unpaid',
    first: 'Örjan',
    joint: 'knee',
    side: 'right',
    about: 'open invoice that needs a payment method',
    profile: { in_self_care: true },
  },
  {
    id: 127,
    name: 'verify',
    first: 'Agnes',
    joint: 'knee',
    side: 'right',
    about: "open invoice that needs the bank's consent",
    profile: { in_self_care: true },
  },
  {
    id: 128,
    name: 'switch',
    first: 'Birger',
    joint: 'hip',
    side: 'left',
    about: 'may switch to another joint',
    week: 14,
    profile: { feature_flags: ['TREATMENT_SWITCHING_ENABLED'] },
  },
  {
    id: 129,
    name: 'paused',
    first: 'Carin',
    joint: 'shoulder',
    side: 'right',
    about: 'paused until next Sunday',
    user: { treatment_pause: { currently_active: true, starts_at: dayFromToday(-3), ends_at: nextSunday() } },
  },
  { id: 130, name: 'ended', first: 'Dag', joint: 'knee', side: 'right', about: 'treatment ended', user: { state: 'treatment_ended' } },
  {
    id: 131,
    name: 'overdue',
    first: 'Elsa',
    joint: 'knee',
    side: 'right',
    about: 'third week is overdue, treatment ends in two days',
    week: 3,
    day: 9,
    open: ['text_lesson'],
    profile: { end_treatment_at: dayFromToday(2) },
  },
  {
    id: 132,
    name: 'france',
    first: 'Camille',
    market: 'FR',
    joint: 'lower_back',
    about: 'French, all three health reports',
    open: reports,
  },
  { id: 133, name: 'france-new', first: 'Julien', market: 'FR', about: 'French, before the first health questions', ...beforeIntake },
  { id: 134, name: 'uk', first: 'Oliver', market: 'UK', joint: 'hip', side: 'right', about: 'British, week 8', week: 8 },
  {
    id: 135,
    name: 'uk-new',
    first: 'Amelia',
    market: 'UK',
    about: 'British, before the first health questions',
    ...beforeIntake,
  },
  {
    id: 136,
    name: 'us',
    first: 'Mason',
    market: 'US',
    joint: 'knee',
    side: 'left',
    about: 'paid plan and two insurers',
    open: ['followup_health_report'],
    user: { covered: true },
  },
  {
    id: 137,
    name: 'us-trial',
    first: 'Emma',
    market: 'US',
    joint: 'knee',
    side: 'right',
    about: 'free trial, attestation and referral',
    open: ['attestation_form', 'subscription', 'book_medical_referral_meeting'],
    user: { free_trial: true },
    profile: { us_state: { code: 'VA' }, zip_code: '22201' },
  },
  {
    id: 138,
    name: 'us-covered',
    first: 'Noah',
    market: 'US',
    joint: 'hip',
    side: 'right',
    about: 'covered by the second insurer only',
    user: { covered: true },
  },
  { id: 139, name: 'us-new', first: 'Ava', market: 'US', about: 'before the first health questions, no clinics', ...beforeIntake },
  { id: 140, name: 'us-clinic', first: 'Liam', market: 'US', about: 'before the first health questions, two clinics', ...beforeIntake },
  { id: 141, name: 'bankid', first: 'Berit', joint: 'knee', side: 'right', about: 'signs in with BankID' },
  {
    id: 142,
    name: '',
    first: 'Anna Maria',
    about: 'first BankID sign-in: no e-mail and no phone',
    ...beforeIntake,
    profile: { ...beforeIntake.profile, phone_number: null, gdpr_consent: false },
  },
  { id: 151, name: 'expired', first: 'Elis', joint: 'knee', side: 'right', about: 'password has expired' },
  { id: therapistId, name: 'therapist', first: 'Maria', about: 'physiotherapist', roles: ['therapist'] },
  { id: 202, name: 'admin', first: 'Alva', about: 'administrator', roles: ['admin'] },
];

const phones = { SE: '+46701234567', FR: '+33612345678', UK: '+447700900123', US: '+12025550123' };
const lastNames = { SE: 'Berg', FR: 'Moreau', UK: 'Walker', US: 'Miller' };

function seededUser(seed: Seed): User {
  const market = seed.market ?? 'SE';
  const joined = -(seed.week ?? 2) * 7 - (seed.day ?? 3);
  const user = newUser(seed.id, market, seed.name ? `${seed.name}@example.com` : null);
  const profile: Partial<PatientProfile> = {
    phone_number: phones[market],
    zip_code: market === 'US' ? '90210' : null,
    us_state: market === 'US' ? { code: 'CA' } : null,
    birthday: '1958-04-12',
    therapist_id: therapistId,
    gdpr_consent: true,
    boa_consent: true,
    research_consent_state: 'yes',
    research_consent_answered_at: daysFromNow(joined),
    health_journal: seed.joint
      ? journal(seed.joint, seed.side, { gender: 'female', height: market === 'US' ? 66 : 168, weight: market === 'US' ? 154 : 70 })
      : null,
  };
  return merge(
    merge(user, {
      first_name: seed.first,
      last_name: lastNames[market],
      state: 'in_treatment',
      created_at: daysFromNow(joined),
      patient_profile: profile,
    }),
    { ...seed.user, patient_profile: seed.profile },
  );
}

/** The reports of the weeks so far, for the curves on My page. */
function reportsUpTo(week: number) {
  const weeks = Array.from({ length: Math.min(8, week) }, (_, index) => week - 1 - index);
  return {
    pain: weeks.map(number => ({ value: Math.max(1, 7 - Math.floor(number / 2)), week_number: number })),
    functionality: weeks.map(number => ({ value: Math.min(30, 10 + number), week_number: number })),
  };
}

/** Fills week and day of the plan: earlier days are done, today's exercises are open. */
export function fillPlan(account: Account, newId: () => number, week: number, day: number, open: string[]) {
  const date = today(account);
  account.plan = { ...emptyPlan(newId, week, addDays(date, 1 - day)), ...reportsUpTo(week) };
  if (week > 1) account.plan.lastWeek = { total_exercises: 8, completed_exercises: 6 };
  account.plan.plannedUntil = addDays(date, day > 1 ? -2 : -1);
  // Only something left undone keeps a week from ending.
  for (const type of day > 7 && open.length === 0 ? ['text_lesson'] : open) addActivity(account, newId, type);
  followCalendar(account, newId);
  for (const item of account.plan.items) {
    if (item.exercise && (week > 1 || day > 1)) item.exercise.firstTime = false;
    if (item.date && item.date < date) markDone(item, item.date);
  }
}
const markDone = (item: PlannedActivity, date: string) => Object.assign(item, { completed_on: `${date}T09:00:00Z`, doneOn: date });

/** One exercise below its highest level, one at it, one timed; one done today, two missed yesterday. */
function fillBusyDay(account: Account, newId: () => number) {
  const { plan } = account;
  const date = dateOf(new Date());
  plan.items = plan.items.filter(item => item.type !== 'exercise');
  plan.levels = { sit_to_stand: 2 };
  plan.library.exercises = { sit_to_stand: 1, heel_slide: 1 };
  for (const key of ['heel_slide', 'sit_to_stand']) addExercise(account, newId, key, addDays(date, -1));
  for (const key of ['sit_to_stand', 'heel_slide', 'one_leg_stand']) addExercise(account, newId, key, date);
  markDone(addExercise(account, newId, 'hip_lift', date), date);
}

function seededAccount(seed: Seed, newId: () => number): Account {
  const account = newAccount(seededUser(seed), `seed-${seed.id}`, newId);
  account.roles = seed.roles ?? ['patient'];
  account.password = seed.name ? 'seed' : null;
  account.passwordExpired = seed.name === 'expired';
  account.about = seed.about;
  fillPlan(account, newId, seed.week ?? 2, seed.day ?? (seed.week === 0 ? 1 : 3), seed.open ?? []);
  if (seed.name === 'today') fillBusyDay(account, newId);
  if (account.user.patient_profile.therapist_id) greet(account, newId);
  stories[seed.name]?.(account, newId);
  account.messages.sort((one, other) => other.id - one.id);
  return account;
}

export const seededAccounts = (newId: () => number) => seeds().map(seed => seededAccount(seed, newId));
