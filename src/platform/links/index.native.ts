import { addEventListener, canOpenURL, clearInitialURL, getLinkingURL, openSettings, openURL } from 'expo-linking';

import { createListeners } from '../listeners';
import { checkMayOpen } from './allowed';
import type { Links } from './types';

/** The way back from the bank's step of a payment: the card facility hands it to its package. */
const isCardReturn = (address: string) => /^korvana:\/\/safepay\b/i.test(address);

// The package's own register holds it, too: the toolkit's would give the old link again after every restart, also to the next patient.
let newest: string | null = null;
const arrivals = createListeners<string>();

addEventListener('url', ({ url }) => {
  if (isCardReturn(url)) return;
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
    return registered && !isCardReturn(registered) ? registered : newest;
  },
  forgetNewestLink() {
    newest = null;
    clearInitialURL();
  },
  onLink: arrivals.add,
};
