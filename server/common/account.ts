import type { Plan, User } from '../data/records.ts';
import { dateOf } from './dates.ts';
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
  /** The day on the patient's own clock, once the app has told it. */
  today: string | null;
  plan: Plan;
  comments: { activityId: number; text: string }[];
  pushTokens: { id: number; token: string }[];
}

/** The patient's own calendar decides what is due. */
export const today = (account: Account) => account.today ?? dateOf(new Date());
