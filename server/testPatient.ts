import { createApp } from './app.ts';

export const secrets = { SEED_PASSWORD: 'correct horse', SIGNING_KEY: 'k'.repeat(32) };

/** A server of its own with one seeded patient signed in. */
export async function signedIn(name = 'today', app = createApp(secrets)) {
  const send = async (call: string, body?: unknown, headers: Record<string, string> = {}) => {
    const [method = '', path = ''] = call.split(' ');
    const response = await app.request(path, { method, headers, ...(body !== undefined && { body: JSON.stringify(body) }) });
    const text = await response.text();
    return { status: response.status, body: text ? JSON.parse(text) : null };
  };
  const signIn = await send('POST /auth/sign_in', { username: `${name}@EXAMPLE.com`, password: secrets.SEED_PASSWORD });
  const authorization = `JWT ${signIn.body.result?.id_token}`;
  const call = (what: string, body?: unknown) => send(what, body, { authorization });
  const { data: user } = (await call('GET /api/me')).body;
  return { app, send, call, user, token: signIn.body.result?.id_token as string };
}
