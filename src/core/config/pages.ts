import { localServer } from '@/platform/localServer';
import { setting } from '@/platform/settings';

import type { Market } from './markets';

/** The service's own web pages that the app opens. */
export type PageName =
  | 'password-reset'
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

const host = () => localServer() ?? 'https://www.korvana.example';

/** Where a page lies: below the build's PAGES_ROOT, with the market in its query. */
export const pageAddress = (page: PageName, market: Market) => `${setting('PAGES_ROOT') || `${host()}/pages`}/${page}?market=${market}`;

/** Where patients move and cancel appointments. Only its pages may know who the patient is. */
export const bookingRoot = () => setting('BOOKING_ROOT') || localServer();

/** The web shop, with a slash at its end. */
export const shopAddress = () => `${setting('SHOP_ROOT') || `${host()}/shop`}/`;
