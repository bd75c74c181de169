import { setting } from './settings';

/** The origin of the development server when the app talks to this machine, else null: stand-ins ask nobody else. */
export const localServer = (): string | null =>
  setting('API_ROOT')?.match(/^https?:\/\/(localhost|127\.0\.0\.1|10\.0\.2\.2)(:\d+)?(?=\/|$)/)?.[0] ?? null;

/** Reads a record that the development server holds in place of an outside service; null without such a server. */
export async function askLocalServer(path: string, limitMs = 10_000): Promise<Record<string, unknown> | null> {
  const server = localServer();
  if (!server) return null;
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), limitMs);
  try {
    const answer = await fetch(server + path, { signal: limit.signal });
    if (!answer.ok) throw new Error(`The local server answered ${answer.status}`);
    return (await answer.json()) as Record<string, unknown>;
  } finally {
    clearTimeout(timer);
  }
}
