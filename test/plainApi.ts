import { configurePublicApi, type AppInfoHeaders } from '@/core/server/api';

const root = 'https://server.test/web';
/** Server calls without an app around them: what they send, and how they read what comes back. */
export const api = configurePublicApi({ api_root: root, api_v2_root: root, auth_api_root: root, appInfoHeaders: {} as AppInfoHeaders });
export const received: { call: string; body: unknown }[] = [];
export const calls = () => received.map(({ call }) => call);

/** Answers the next requests in order, the last one for good. A number is a status; a function returns the response, or never does. */
export function answer(...answers: unknown[]) {
  received.length = 0;
  vi.stubGlobal('fetch', async (address: string, { method, body }: { method: string; body?: string }) => {
    received.push({ call: `${method} ${address.slice(root.length + 1)}`, body: body && JSON.parse(body) });
    const next = answers.length > 1 ? answers.shift() : answers[0];
    if (typeof next === 'function') return next() as Promise<Response>;
    return typeof next === 'number' ? new Response('{"error":"refused"}', { status: next }) : Response.json(next);
  });
}
