import { addEventListener, canOpenURL, clearInitialURL, getLinkingURL, openSettings, openURL } from 'expo-linking';

import { createListeners } from '../listeners';
import { checkMayOpen } from './allowed';
import type { Links } from './types';

/** A mere way back into the app, from BankID or from the bank's step of a payment: what is to open stands after a "#". */
const isReturn = (address: string) => !address.includes('#');

// The package's own register holds it, too: the toolkit's would give the old link again after every restart, also to the next patient.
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
