import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { z } from 'zod';

import { forbidden, Refusal } from './refusal.ts';
import type { Account } from './account.ts';

export type Env = { Variables: { patient: Account } };
export type Call = Context<Env>;

const absent = (data: unknown, path: PropertyKey[]) => {
  let value = data;
  for (const key of path) value = value && typeof value === 'object' ? Reflect.get(value, key) : undefined;
  return value === undefined;
};

/** Reads the JSON body. Answers 400 if a member is missing, 422 if a value is wrong, and 403 if it names another patient. */
export async function readBody<T extends z.ZodType>(c: Call, schema: T): Promise<z.output<T>> {
  let data: unknown;
  try {
    data = await c.req.json();
  } catch {
    throw new Refusal(400, 'the body is not JSON');
  }
  const parsed = schema.safeParse(data);
  if (!parsed.success) {
    const { issues } = parsed.error;
    const text = issues.map(issue => `${issue.path.join('.') || 'body'}: ${issue.message}`).join('; ');
    throw new Refusal(issues.some(issue => absent(data, issue.path)) ? 400 : 422, text);
  }
  const patient = c.var.patient as Account | undefined;
  if (patient && data && typeof data === 'object' && 'patient_id' in data && data.patient_id !== patient.id) throw forbidden();
  return parsed.data;
}

const ownAddress = /^\/(media|storage|booking|invoices|card)\//;
const addressMember = /(^|_)url$|^(bank_page|small|medium|large|original|avatar)$/;

/** Answers with JSON. Paths of this server become addresses, with the host name by which the client has reached it. */
export function answer(c: Context, value: unknown, status: ContentfulStatusCode = 200) {
  const { origin } = new URL(c.req.url);
  const text = JSON.stringify(value, (key, member: unknown) =>
    typeof member === 'string' && addressMember.test(key) && ownAddress.test(member) ? origin + member : member,
  );
  return c.body(text, status, { 'content-type': 'application/json' });
}
export const done = (c: Context) => answer(c, {});
export const number = (c: Context, name: string) => Number(c.req.param(name));
