import { seededAccounts } from '../data/patients.ts';
import type { Account } from './account.ts';
import { dateOf } from './dates.ts';
import { defaultSettings, type Settings } from './settings.ts';
import { forbidden, notFound } from './refusal.ts';

/** Everything one server holds. A reset brings back the seeded patients, but no revoked sign-in. */
export class World {
  accounts = new Map<number, Account>();
  settings: Settings = defaultSettings();
  /** The day for which the seeded plans were made. */
  startedOn = dateOf(new Date());
  #lastId = 0;

  constructor() {
    this.reset();
  }

  reset() {
    this.settings = defaultSettings();
    this.startedOn = dateOf(new Date());
    this.#lastId = 1_000_000;
    this.accounts = new Map(seededAccounts(() => this.newId()).map(account => [account.id, account]));
  }

  newId() {
    this.#lastId += 1;
    return this.#lastId;
  }

  byEmail(email: string) {
    const wanted = email.trim().toLowerCase();
    return [...this.accounts.values()].find(account => account.user.email?.toLowerCase() === wanted);
  }

  account(id: number) {
    const account = this.accounts.get(id);
    if (!account) throw notFound('no such patient');
    return account;
  }

  /** What the patient owns under this id: 403 when it is somebody else's, 404 when it is nowhere. */
  owned<T>(patient: Account, find: (account: Account) => T | undefined): T {
    const own = find(patient);
    if (own !== undefined) return own;
    for (const other of this.accounts.values()) if (find(other) !== undefined) throw forbidden();
    throw notFound();
  }
}
