import { localServer } from '@/platform/localServer';
import { setting } from '@/platform/settings';

import type { Market } from './markets';

/** The service's own web pages that the app opens. */
export type PageName =
  | 'terms'
  | 'privacy'
  | 'data-protection'
  | 'npo'
  | 'telehealth'
  | 'hipaa'
  | 'support'
  | 'exemption-card'
  | 'group-policy'
  | 'research'
  | 'research-policy'
  | 'quality-register'
  | 'app-store'
  | 'invitation'
  | 'framsteg/gold'
  | 'framsteg/silver'
  | 'framsteg/bronze';

/** Made up, for builds that name no addresses. Builds for patients have to name them all (`config/settings.js`). */
const host = () => localServer() ?? 'https://www.korvana.example';

const pagesRoot = () => setting('PAGES_ROOT') || `${host()}/pages`;

export const pageAddress = (page: PageName, market: Market) => `${pagesRoot()}/${page}?market=${market}`;

/** Comes without a query: the sign-in screens add their own. */
export const passwordResetAddress = () => `${pagesRoot()}/password-reset`;

/** Where BankID leads back to. Phones open the app there. */
export const bankIdReturnAddress = () => setting('AUTHENTICATION_BANKID_REDIRECT_URL') || 'https://app.korvana.example/';

/** Tells how the service is doing, also when the service itself cannot. A local server tells it of itself. */
export const statusPageRoot = (pageId: string) =>
  localServer() ?? (setting('STATUS_PAGE_ROOT') || `https://${pageId}.status.korvana.example`);

/** Where patients move and cancel appointments. Only its pages may know who the patient is. */
export const bookingRoot = () => setting('BOOKING_ROOT') || localServer();

/** The web shop, with a slash at its end. */
export const shopAddress = () => `${setting('SHOP_ROOT') || `${host()}/shop`}/`;
