import { steerable } from '../steer';
import type { Notifications } from './types';

let badge = 0;

steerable('notifications', { badge: () => badge });

/** A browser has no tray for the app; the number stands in the tab's title. */
export const notifications: Notifications = {
  start() {},
  async createCallChannel() {},
  clearDelivered() {},
  setBadge(count) {
    badge = count;
    const title = document.title.replace(/^\(\d+\) /, '');
    document.title = count > 0 ? `(${count}) ${title}` : title;
  },
};
