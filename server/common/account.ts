import type { Appointment, CallRecord, Course, Coverage, DropIn, Goal, Plan, StoredMessage, User } from '../data/records.ts';
import type { Intake } from './intake.ts';
import type { Payments } from './payments.ts';
import { addDays, dateOf, daysBetween } from './dates.ts';
import type { Password } from './passwords.ts';

export interface Account {
  id: number;
  /** Tells accounts of different runs apart that happen to have the same number. */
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
  /** What follows by itself after a while, such as the news from the payment provider. */
  later: { since: number; happens: () => void }[];
}

/** The patient's own calendar decides what is due. It goes on by itself: in the morning the app asks for other things first. */
export function today({ today: told }: Account) {
  const here = dateOf(new Date());
  return told ? addDays(told.date, daysBetween(told.toldOn, here)) : here;
}

/** Lets happen what was due after this delay. */
export function catchUp(account: Account, delayMs: number) {
  const isDue = ({ since }: Account['later'][number]) => Date.now() - since >= delayMs;
  const due = account.later.filter(isDue);
  account.later = account.later.filter(event => !due.includes(event));
  for (const event of due) event.happens();
}
