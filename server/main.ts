import { serve } from '@hono/node-server';

import { createApp } from './app.ts';
import { localSettings } from './localSettings.ts';
import { withWebBuild } from './webBuild.ts';

const port = Number(process.env.PORT ?? 3000);
// Developers can choose the server "Local" in the app: it expects sign-ins on port 4000 and everything else on 3000.
const authPort = Number(process.env.AUTH_PORT ?? (port === 3000 ? 4000 : 0));
const secrets = localSettings();
const app = createApp(secrets);
const { fetch } = process.env.WEB_ROOT ? withWebBuild(app, process.env.WEB_ROOT) : app;

for (const wanted of authPort ? [port, authPort] : [port]) {
  const server = serve({ fetch, port: wanted, hostname: '127.0.0.1' }, () => {
    if (wanted === port)
      console.log(`Server: http://localhost:${port}   sign in as today@example.com with the password ${secrets.SEED_PASSWORD}`);
  });
  server.on('error', (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${wanted} is taken: stop what uses it, or choose another with PORT and AUTH_PORT.`
        : error.message,
    );
    process.exit(1);
  });
}
