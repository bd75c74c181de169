import CookieManager from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

import type { SetPageCookies } from './types';

/** iOS keeps the cookies of its web view in a store of their own. */
const store = { iosCookieStore: 'webKit' } as const;

export const setPageCookies: SetPageCookies = async (address, cookies) => {
  await CookieManager.clearAll(store);
  for (const [name, value] of Object.entries(cookies)) {
    await CookieManager.set(address, { name, value, path: '/', secure: address.startsWith('https:') }, store);
  }
  if (Platform.OS === 'android') await CookieManager.flush();
};
