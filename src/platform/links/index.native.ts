import { addEventListener, canOpenURL, clearInitialURL, getLinkingURL, openSettings, openURL } from 'expo-linking';

import { createListeners } from '../listeners';
import { checkMayOpen } from './allowed';
import type { Links } from './types';

/** Whether a link only leads back into the app, from BankID or from the bank's step of a payment. Links that open something have a "#". */
const isReturn = (address: string) => !address.includes('#');

// Expo's own record of the newest link is cleared, too. React Native's cannot be: after every restart it would give the old link again,
// also to the next patient.
let newest: string | null = null;
const arrivals = createListeners<string>();

addEventListener('url', ({ url }) => {
  if (isReturn(url)) return;
  newest = url;
  if (getLinkingURL() !== url) clearInitialURL(); // of two web links an iPhone registers the older one
  arrivals.tell(url);
});

export const links: Links = {
  canOpen: address => canOpenURL(address),
  async open(address) {
    checkMayOpen(address);
    await openURL(address);
  },
  openSettings,
  async newestLink() {
    // Read each time: a push message may have started the script long before a link brought the first screen.
    const registered = getLinkingURL();
    if (registered && !isReturn(registered)) newest = registered; // on Android a way back takes its place in the register
    return newest;
  },
  forgetNewestLink() {
    newest = null;
    clearInitialURL();
  },
  onLink: arrivals.add,
};
