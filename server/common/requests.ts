import { type Context, type MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import { appHeaders } from './access.ts';
import { answer, type Env } from './calls.ts';
import { cleanPath, pathFits } from './paths.ts';

export interface Received {
  n: number;
  at: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  signed_in: boolean;
  patient: number | null;
  body: unknown;
  status: number;
}
interface Rule {
  id: number;
  method?: string | undefined;
  path: string;
  times: number;
  status?: number | undefined;
  answer?: unknown;
  delay_ms?: number | undefined;
  after?: boolean | undefined;
  disconnect?: boolean | undefined;
}

const secret = /password|token|secret/i;
const secretInPath = /(payment_intents|bank_page|call_rooms|async_results)\/[^/]+/;
const hideSecrets = (body: unknown): unknown =>
  JSON.parse(JSON.stringify(body), (key, value: unknown) => (secret.test(key) && typeof value === 'string' ? '(hidden)' : value));

async function bodyOf(c: Context): Promise<unknown> {
  const type = c.req.header('content-type') ?? '';
  if (c.req.path.startsWith('/card/')) return null;
  if (/^(multipart|image)\//.test(type)) return '(file)';
  const text = await c.req.text();
  if (!text) return null;
  try {
    return hideSecrets(JSON.parse(text));
  } catch {
    return '(not JSON)';
  }
}

/** Remembers every request and answers as the rules of a test say. */
export class Requests {
  received: Received[] = [];
  rules: Rule[] = [];
  #count = 0;
  #rules = 0;

  addRule(rule: Omit<Rule, 'id'>) {
    this.#rules += 1;
    this.rules.push({ ...rule, id: this.#rules });
    return this.#rules;
  }

  reset() {
    this.received = [];
    this.rules = [];
  }

  readonly watch: MiddlewareHandler<Env> = async (c, next) => {
    if (/^\/dev(\/|$)/.test(c.req.path)) return next();
    const path = cleanPath(c.req.url);
    this.#count += 1;
    const entry: Received = {
      n: this.#count,
      at: new Date().toISOString(),
      method: c.req.method,
      path: path.replace(secretInPath, '$1/(hidden)'),
      query: hideSecrets(c.req.query()) as Record<string, string>,
      headers: Object.fromEntries(
        [...appHeaders, 'content-type'].flatMap(name => {
          const value = c.req.header(name);
          return value ? [[name, value]] : [];
        }),
      ),
      signed_in: Boolean(c.req.header('authorization')),
      patient: null,
      body: await bodyOf(c),
      status: 0,
    };
    this.received.push(entry);
    await this.#answer(c, next, path);
    entry.patient = c.var.patient?.id ?? null;
    entry.status = c.res.status;
  };

  async #answer(c: Context<Env>, next: () => Promise<void>, path: string) {
    const fits = (rule: Rule) =>
      (!rule.method || rule.method === c.req.method) && (pathFits(rule.path, path) || pathFits(rule.path, c.req.path));
    const rule = this.rules.find(fits);
    if (!rule) return next();
    if (rule.times === 1) this.rules = this.rules.filter(other => other !== rule);
    else if (rule.times > 1) rule.times -= 1;
    if (rule.delay_ms) await new Promise(resolve => setTimeout(resolve, rule.delay_ms));
    const decides = rule.disconnect || rule.status !== undefined || rule.answer !== undefined;
    if (!decides || rule.after) await next();
    if (rule.disconnect) {
      (c.env as { incoming?: { socket: { destroy(): void } } } | undefined)?.incoming?.socket.destroy();
      c.res = new Response(null, { headers: { 'x-hono-already-sent': 'true' } });
    } else if (decides) {
      const status = rule.status ?? 200;
      c.res =
        status === 204
          ? c.body(null, 204)
          : answer(c, rule.answer ?? (rule.status ? { error: 'steered' } : {}), status as ContentfulStatusCode);
    }
  }
}
