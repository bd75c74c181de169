import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import type { createApp } from './app.ts';

/** Serves a finished build of the app beside the service: its page at "/" and its files, nothing else. */
export function withWebBuild(app: ReturnType<typeof createApp>, root: string) {
  const site = new Hono();
  site.get('*', serveStatic({ root }));
  site.all('*', c => app.fetch(c.req.raw, c.env));
  return site;
}
