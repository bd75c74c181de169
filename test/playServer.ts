import { createApp } from '../server/app.ts';
import { pathFits } from '../server/common/paths.ts';
import type { Received } from '../server/common/requests.ts';

/** A status (0: not reached), several statuses one after the other, or the JSON body of a success. The last one stays. */
type Answer = number | number[] | object | null;

/** "PUT exercises/7" lies on the main root, with or without "patients/{id}/" before it; "GET /api/me" is a whole path. */
function pathsOf(key: string) {
  const [method = '', path = ''] = key.split(' ');
  return { method, paths: path.startsWith('/') ? [path] : [`/web/${path}`, `/web/patients/*/${path}`] };
}

/** The files of jsdom have no `arrayBuffer`. */
const bytesOf = (file: Blob) =>
  new Promise<Uint8Array>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(new Uint8Array(reader.result as ArrayBuffer));
    reader.onerror = () => reject(reader.error as Error);
    reader.readAsArrayBuffer(file);
  });

/** Writes a form as bytes: the server's `Request` does not know the forms and files of jsdom. */
async function formBody(form: FormData): Promise<{ type: string; body: Uint8Array<ArrayBuffer> }> {
  const boundary = 'played-form';
  const parts: Uint8Array[] = [];
  const add = (text: string) => parts.push(Buffer.from(text));
  for (const [name, value] of form.entries()) {
    add(`--${boundary}\r\nContent-Disposition: form-data; name="${name}"`);
    if (typeof value === 'string') add(`\r\n\r\n${value}`);
    else {
      add(`; filename="${value.name}"\r\nContent-Type: ${value.type}\r\n\r\n`);
      parts.push(await bytesOf(value));
    }
    add('\r\n');
  }
  add(`--${boundary}--\r\n`);
  return { type: `multipart/form-data; boundary=${boundary}`, body: new Uint8Array(Buffer.concat(parts)) };
}

/**
 * Plays the service inside a test: every `fetch` reaches a local server of its own, with the given answers laid over it.
 * Other hosts cannot be reached.
 */
export function playServer(answers: Record<string, Answer> = {}) {
  const app = createApp();
  const origin = 'http://localhost:3000';

  function answer(key: string, given: Answer) {
    const { method, paths } = pathsOf(key);
    const isSequence = Array.isArray(given) && given.length > 0 && given.every(item => typeof item === 'number');
    const sequence = isSequence ? given : [given];
    app.requests.rules = app.requests.rules.filter(rule => rule.method !== method || !paths.includes(rule.path));
    for (const path of paths) {
      sequence.forEach((item, index) => {
        const times = index === sequence.length - 1 ? 0 : 1;
        if (item === 0) app.requests.addRule({ method, path, times, disconnect: true });
        else if (typeof item !== 'number') app.requests.addRule({ method, path, times, answer: item });
        else app.requests.addRule({ method, path, times, status: item, ...(item < 400 && { answer: {} }) });
      });
    }
  }
  for (const [key, given] of Object.entries(answers)) answer(key, given);

  async function play(input: RequestInfo | URL, { signal, ...init }: RequestInit = {}): Promise<Response> {
    const address = new URL(input instanceof Request ? input.url : input, origin);
    if (!['localhost', '127.0.0.1'].includes(address.hostname)) throw new TypeError('Failed to fetch');
    signal?.throwIfAborted();
    if (init.body instanceof FormData) {
      const { type, body } = await formBody(init.body);
      init = { ...init, body, headers: { ...(init.headers as Record<string, string>), 'content-type': type } };
    }
    // The server's `Request` does not know the abort signals of jsdom.
    const aborted = new Promise<never>((_resolve, reject) => signal?.addEventListener('abort', () => reject(signal.reason as Error)));
    const response = await Promise.race([app.request(input instanceof Request ? input : address.href, init), aborted]);
    if (response.headers.has('x-hono-already-sent')) throw new TypeError('Failed to fetch');
    return response;
  }
  vi.stubGlobal('fetch', play);
  vi.stubGlobal('platformSettings', {
    ...(globalThis as { platformSettings?: object }).platformSettings,
    API_ROOT: `${origin}/web`,
    API_V2_ROOT: `${origin}/api`,
    AUTH_API_ROOT: `${origin}/auth`,
  });

  return {
    /** Changes what the server answers from now on. */
    answer,
    /** The requests of this kind so far, oldest first. */
    received(key: string): Received[] {
      const { method, paths } = pathsOf(key);
      return app.requests.received.filter(entry => entry.method === method && paths.some(path => pathFits(path, entry.path)));
    },
    /** Signs a seeded patient in ("today", or an id) and gives what the app would have stored. */
    signIn(patient: string | number) {
      const account = typeof patient === 'number' ? app.world.account(patient) : app.world.byEmail(`${patient}@example.com`);
      if (!account) throw new Error(`there is no patient ${patient}`);
      const { id_token, refresh_token } = app.tokens.issue(account);
      return { authHeaders: { Authorization: `JWT ${id_token}` }, refreshToken: refresh_token };
    },
    /** The steering calls below /dev, and every other call, without going through the app. */
    request: app.request,
    world: app.world,
  };
}
