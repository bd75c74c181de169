import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

import type { createApp } from './app.ts';

/** The security header that `docs/releasing.md` recommends to hosts: whatever it would break must fail here first. */
const policy = [
  "default-src 'self'",
  'connect-src http: https:', // developers choose other servers in the app
  "script-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob:",
  "media-src 'self' blob:",
  "object-src 'none'",
  "base-uri 'none'",
  "frame-ancestors 'none'",
].join('; ');

/**
 * Serves a finished build of the app beside the service. Files are sent compressed if the browser accepts that. Those whose names change
 * with their content may stay in the browser's cache for good.
 */
export function withWebBuild(app: ReturnType<typeof createApp>, root: string) {
  const site = new Hono();
  const files = serveStatic({
    root,
    precompressed: true,
    onFound: (path, c) => {
      if (path.includes('/_expo/')) c.header('Cache-Control', 'public, max-age=31536000, immutable');
      if (path.endsWith('.html')) c.header('Content-Security-Policy', policy);
    },
  });
  // The settings come from the server, not from the build.
  site.get('*', (c, next) => (c.req.path === '/settings.js' ? next() : files(c, next)));
  site.all('*', c => app.fetch(c.req.raw, c.env));
  return site;
}
