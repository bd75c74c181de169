import { setting } from '@/platform/settings';

import type { BuildMarket } from './markets';
import { pageAddress } from './pages';

const settings = { ios: 'APP_STORE_URL', android: 'PLAY_STORE_URL' } as const;

/** Where this build's app lies in the platform's store; nothing on a platform without one. */
export function getAppstoreLink(platform: string, buildMarket?: BuildMarket): string | undefined {
  if (platform !== 'ios' && platform !== 'android') return undefined;
  return setting(settings[platform]) || pageAddress('app-store', buildMarket ?? 'SE');
}
