import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';

import { z } from 'zod';

import type { Account } from './account.ts';
import type { World } from './world.ts';

const claimsSchema = z.object({
  'custom:roles': z.array(z.string()),
  'custom:user_id': z.string(),
  account: z.string(),
  issued: z.number(),
  jti: z.string(),
});
const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const header = encode({ alg: 'HS256', typ: 'JWT' });

/** Issues the tokens of sign-ins and remembers which of them have ended, also after a reset of the data. */
export class Tokens {
  readonly #key: string;
  readonly #signedOut = new Set<string>();
  readonly #revokedUntil = new Map<string, number>();
  #lastIssued = 0;

  constructor(key: string) {
    this.#key = key;
  }

  issue(account: Account) {
    this.#lastIssued = Math.max(Date.now(), this.#lastIssued + 1);
    const claims = encode({
      'custom:roles': account.roles,
      'custom:user_id': String(account.id),
      account: account.key,
      issued: this.#lastIssued,
      jti: randomUUID(),
    } satisfies z.infer<typeof claimsSchema>);
    return { id_token: `${header}.${claims}.${this.#sign(claims)}`, refresh_token: randomUUID() };
  }

  /** The account whose valid token this is. */
  read(token: string, world: World): Account | undefined {
    const claims = this.#claims(token);
    if (!claims || this.#signedOut.has(claims.jti)) return undefined;
    const account = world.accounts.get(Number(claims['custom:user_id']));
    if (!account || account.closed || account.key !== claims.account) return undefined;
    return claims.issued > (this.#revokedUntil.get(account.key) ?? 0) ? account : undefined;
  }

  signOut(token: string) {
    const claims = this.#claims(token);
    if (claims) this.#signedOut.add(claims.jti);
  }

  revokeAll(account: Account) {
    this.#lastIssued = Math.max(Date.now(), this.#lastIssued);
    this.#revokedUntil.set(account.key, this.#lastIssued);
  }

  #sign(claims: string) {
    return createHmac('sha256', this.#key).update(`${header}.${claims}`).digest('base64url');
  }

  #claims(token: string) {
    const [head, claims, signature, ...more] = token.split('.');
    if (head !== header || !claims || !signature || more.length > 0) return null;
    const expected = Buffer.from(this.#sign(claims));
    const given = Buffer.from(signature);
    if (expected.length !== given.length || !timingSafeEqual(expected, given)) return null;
    const parsed = claimsSchema.safeParse(JSON.parse(Buffer.from(claims, 'base64url').toString()));
    return parsed.success ? parsed.data : null;
  }
}
