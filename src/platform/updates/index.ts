import type { Updates } from './types';

export type { RunningUpdate, Updates } from './types';

/** A page is always the newest script. */
export const updates: Updates = {
  start() {},
  async restart() {
    location.reload();
  },
  current: async () => null,
};
