import { openTab } from '../host/openTab';
import { showLinkWindow, showSettingsWindow } from '../host/windows';
import { createListeners } from '../listeners';
import { preset, steerable } from '../steer';
import { checkMayOpen, schemeOf } from './allowed';
import type { Links } from './types';

const arrivals = createListeners<string>();
const handedOut: string[] = [];
let newest: string | null | undefined;
let following = false;

function arrive(address: string) {
  newest = address;
  arrivals.tell(address);
}

steerable('links', { arrive, opened: () => [...handedOut] });

const ownSchemes = ['http', 'https', 'mailto', 'tel'];
const isSteered = (scheme: string | null) => scheme !== null && (preset('links')?.canOpen?.includes(scheme) ?? false);

function follow() {
  if (following) return;
  following = true;
  window.addEventListener('hashchange', () => arrive(location.href));
}

/** An address without path, query and fragment is an ordinary start, as a tap on a phone's icon. */
const addressAtLoad = () => (location.pathname === '/' && !location.search && !location.hash ? null : location.href);

export const links: Links = {
  async canOpen(address) {
    const scheme = schemeOf(address);
    return scheme !== null && (ownSchemes.includes(scheme) || isSteered(scheme));
  },
  async open(address) {
    checkMayOpen(address);
    const scheme = schemeOf(address);
    if (!(await links.canOpen(address))) throw new Error(`No app takes links of the kind "${scheme}"`);
    handedOut.push(address);
    if (isSteered(scheme)) return;
    if (scheme !== 'http' && scheme !== 'https') location.href = address;
    else if (!openTab(address)) showLinkWindow(address);
  },
  async openSettings() {
    showSettingsWindow();
  },
  async newestLink() {
    if (newest === undefined) newest = addressAtLoad();
    return newest;
  },
  forgetNewestLink() {
    newest = null;
    if (location.search || location.hash) history.replaceState(history.state, '', location.pathname);
  },
  onLink(listener) {
    follow();
    return arrivals.add(listener);
  },
};
