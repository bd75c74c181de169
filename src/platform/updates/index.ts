import type { Updates } from './types';

const lookAgainAfterMs = 1000;

const pageCanLoad = () =>
  fetch(location.pathname, { cache: 'no-store' }).then(
    ({ status }) => status < 500,
    () => false,
  );

/** A page is always the newest script. */
export const updates: Updates = {
  start() {},
  async restart() {
    // Offline, the browser would put its own error page in place of the app, with no way back.
    while (!(await pageCanLoad())) await new Promise(resolve => setTimeout(resolve, lookAgainAfterMs));
    location.reload();
  },
  current: async () => null,
};
