import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

/** Seeded accounts share the password of the local settings; all others keep only a salted hash. */
export type Password = 'seed' | { salt: string; hash: string } | null;

const hash = (text: string, salt: string) => scryptSync(text, salt, 32, { N: 1024 });

export function hashPassword(text: string): Password {
  const salt = randomBytes(16).toString('hex');
  return { salt, hash: hash(text, salt).toString('hex') };
}

export function passwordFits(typed: string, password: Password, seedPassword: string | undefined) {
  if (!password) return false;
  if (password === 'seed') return Boolean(seedPassword) && timingSafeEqual(hash(typed, 'seed'), hash(seedPassword ?? '', 'seed'));
  return timingSafeEqual(hash(typed, password.salt), Buffer.from(password.hash, 'hex'));
}
