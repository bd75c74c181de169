import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import type { createApp } from './app.ts';

/** Serves a finished build of the app beside the service: its page at "/" and its files, nothing else. */
export function withWebBuild(app: ReturnType<typeof createApp>, root: string) {
  const site = new Hono();
  const files = serveStatic({ root });
  // The server's own settings stand before those of the build.
  site.get('*', (c, next) => (c.req.path === '/settings.js' ? next() : files(c, next)));
  site.all('*', c => app.fetch(c.req.raw, c.env));
  return site;
}
