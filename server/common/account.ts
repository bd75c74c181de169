import type { Appointment, CallRecord, Course, Coverage, DropIn, Goal, Plan, StoredMessage, User } from '../data/records.ts';
import type { Intake } from './intake.ts';
import type { Payments } from './payments.ts';
import { addDays, dateOf, daysBetween } from './dates.ts';
import type { Password } from './passwords.ts';

export interface Account {
  id: number;
  /** Unlike the id, it is never given to another account after a restart. */
  key: string;
  roles: string[];
  password: Password;
  passwordExpired: boolean;
  closed: boolean;
  about: string;
  user: User;
  /** The day for which the plan was made. */
  madeOn: string;
  /** The day on the patient's own clock, once the app has told it, and the server's day at that moment. */
  today: { date: string; toldOn: string } | null;
  plan: Plan;
  comments: { activityId: number; text: string }[];
  pushTokens: { id: number; token: string }[];
  /** False once a physiotherapist has examined the joint, as the patient says. */
  needsExamination: boolean;
  dropIn: DropIn;
  /** The payer no longer pays for visits. */
  needsPremium: boolean;
  earlierJoints: Course[];
  /** Answers for a new joint that wait for the switch. */
  waitingIntake: Intake | null;
  appointments: Appointment[];
  /** The oldest first. */
  calls: Record<'video' | 'voice', CallRecord[]>;
  goals: Goal[];
  messages: StoredMessage[];
  coverage: Coverage;
  payments: Payments;
  /** Events that are still to come, such as the payment provider's notice of a payment. */
  later: { since: number; happens: () => void }[];
}

/** The patient's own date. Until the app tells the next one, the server counts on from the last. */
export function today({ today: told }: Account) {
  const here = dateOf(new Date());
  return told ? addDays(told.date, daysBetween(told.toldOn, here)) : here;
}

/** Runs the events that have waited for at least this long. */
export function catchUp(account: Account, delayMs: number) {
  const isDue = ({ since }: Account['later'][number]) => Date.now() - since >= delayMs;
  const due = account.later.filter(isDue);
  account.later = account.later.filter(event => !due.includes(event));
  for (const event of due) event.happens();
}
