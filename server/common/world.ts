import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { type Group, seededGroups } from '../data/groups.ts';
import { seededAccounts } from '../data/patients.ts';
import type { Account } from './account.ts';
import { defaultSettings, type Settings } from './settings.ts';
import { forbidden, notFound } from './refusal.ts';

/** All data of one server, except for sign-ins. A reset restores the seeded patients. */
export class World {
  accounts = new Map<number, Account>();
  groups: Group[] = [];
  /** Uploaded pictures by the checksum of their bytes; the bytes are missing until they have come. */
  files = new Map<string, { byte_size: number; content_type: string; bytes: Uint8Array<ArrayBuffer> | null }>();
  settings: Settings = defaultSettings();
  #lastId = 0;

  constructor() {
    this.reset();
  }

  reset() {
    this.settings = defaultSettings();
    this.files = new Map();
    this.groups = seededGroups(this.samplePicture());
    this.#lastId = 1_000_000;
    this.accounts = new Map(seededAccounts(() => this.newId()).map(account => [account.id, account]));
  }

  /** A photo that somebody else has uploaded. */
  samplePicture() {
    const bytes = new Uint8Array(readFileSync(join(import.meta.dirname, '../media/walk.jpg')));
    const md5 = createHash('md5').update(bytes).digest('hex');
    this.files.set(md5, { byte_size: bytes.length, content_type: 'image/jpeg', bytes });
    return md5;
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

  /** Finds something that belongs to the patient. Answers 403 if it is another patient's, 404 if nobody has it. */
  owned<T>(patient: Account, find: (account: Account) => T | undefined): T {
    const own = find(patient);
    if (own !== undefined) return own;
    for (const other of this.accounts.values()) if (find(other) !== undefined) throw forbidden();
    throw notFound();
  }
}
