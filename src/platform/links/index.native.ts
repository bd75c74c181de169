import { addEventListener, canOpenURL, clearInitialURL, getLinkingURL, openSettings, openURL } from 'expo-linking';

import { createListeners } from '../listeners';
import { checkMayOpen } from './allowed';
import type { Links } from './types';

/** The card service's own way back after the bank's step; its package takes it. */
const isCardReturn = (address: string) => /^[a-z][a-z\d+.-]*:\/\/stripe-redirect\b/i.test(address);

// The package's own register: the toolkit's would give the old link again after every restart, also to the next patient.
let newest = getLinkingURL();
if (newest && isCardReturn(newest)) newest = null;

const arrivals = createListeners<string>();
addEventListener('url', ({ url }) => {
  if (isCardReturn(url)) return;
  newest = url;
  arrivals.tell(url);
});

export const links: Links = {
  async canOpen(address) {
    try {
      return await canOpenURL(address);
    } catch {
      return false;
    }
  },
  async open(address) {
    checkMayOpen(address);
    await openURL(address);
  },
  openSettings,
  newestLink: async () => newest,
  forgetNewestLink() {
    newest = null;
    clearInitialURL();
  },
  onLink: arrivals.add,
};
