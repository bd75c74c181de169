import { Platform } from 'react-native';

import { openUrl } from '@/design-system/links/linking';
import { setting } from '@/platform/settings';
import { updates } from '@/platform/updates';

import type { BuildMarket } from './markets';
import { pageAddress } from './pages';

const settings = { ios: 'APP_STORE_URL', android: 'PLAY_STORE_URL' } as const;

/** Where this build's app lies in the platform's store; nothing on a platform without one. */
export function getAppstoreLink(platform: string, buildMarket?: BuildMarket): string | undefined {
  if (platform !== 'ios' && platform !== 'android') return undefined;
  return setting(settings[platform]) || pageAddress('app-store', buildMarket ?? 'SE');
}

/** Leads to the newest version of the app. */
export async function openNewestVersion(buildMarket?: BuildMarket) {
  const address = getAppstoreLink(Platform.OS, buildMarket);
  if (address) await openUrl(address);
  else await updates.restart(); // a page has no store: loading it again brings the newest
}
