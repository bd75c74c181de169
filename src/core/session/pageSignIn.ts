import { clearPageCookies, setPageCookies } from '@/platform/webPage/cookies';

import { getStorageValue, removeStorageValue, setStorageValue } from '../storage/storage';

/** Lets the web page at this address know the patient by these cookies. Those of all other pages go. */
export async function signInToPage(address: string, cookies: Record<string, string>) {
  await setStorageValue('IS_PAGE_SIGNED_IN', true);
  await setPageCookies(address, cookies);
}

/** From then on no web page inside the app knows the patient. */
export async function signOutOfPages() {
  await clearPageCookies();
  await removeStorageValue('IS_PAGE_SIGNED_IN');
}

/** The app may have ended before the patient closed the page. */
export async function signOutOfPageLeftOpen() {
  if (await getStorageValue('IS_PAGE_SIGNED_IN')) await signOutOfPages();
}
