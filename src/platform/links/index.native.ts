import { addEventListener, canOpenURL, clearInitialURL, getLinkingURL, openSettings, openURL } from 'expo-linking';

import { checkMayOpen } from './allowed';
import type { Links } from './types';

/** The card service's own way back after the bank's step; its package takes it. */
const isCardReturn = (address: string) => /^[a-z][a-z\d+.-]*:\/\/stripe-redirect\b/i.test(address);

// The package's own register: the toolkit's would give the old link again after every restart, also to the next patient.
let launch = getLinkingURL();
if (launch && isCardReturn(launch)) launch = null;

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
  launchLink: async () => launch,
  forgetLaunchLink() {
    launch = null;
    clearInitialURL();
  },
  onLink(listener) {
    const subscription = addEventListener('url', ({ url }) => {
      if (!isCardReturn(url)) listener(url);
    });
    return () => subscription.remove();
  },
};
