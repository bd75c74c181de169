import CookieManager from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

import type { ClearPageCookies, SetPageCookies } from './types';

/** iOS keeps the cookies of its web view in a store of their own. */
const store = { iosCookieStore: 'webKit' } as const;

/** Android saves cookies with a delay: an app that ends before that would start with the old ones. */
const save = () => (Platform.OS === 'android' ? CookieManager.flush() : undefined);

export const clearPageCookies: ClearPageCookies = async () => {
  await CookieManager.clearAll(store);
  await save();
};

export const setPageCookies: SetPageCookies = async (address, cookies) => {
  await CookieManager.clearAll(store);
  for (const [name, value] of Object.entries(cookies)) {
    await CookieManager.set(address, { name, value, path: '/', secure: address.startsWith('https:') }, store);
  }
  await save();
};
