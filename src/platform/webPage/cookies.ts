import { forget, getKept, keep } from '../kept';
import type { ClearPageCookies, SetPageCookies } from './types';

/** The names of the cookies set here; no others are ever deleted. */
const ownNames = () => JSON.parse(getKept('cookies') ?? '[]') as string[];

const write = (name: string, value: string, more = '') => {
  document.cookie = `${encodeURIComponent(name)}=${encodeURIComponent(value)}; path=/; SameSite=Strict${more}`;
};

export const clearPageCookies: ClearPageCookies = async () => {
  ownNames().forEach(name => write(name, '', '; max-age=0'));
  forget('cookies');
};

/** A page can set cookies only for its own host name, whatever the port; other pages open without a sign-in. */
export const setPageCookies: SetPageCookies = async (address, cookies) => {
  await clearPageCookies();
  const names = new URL(address, location.href).hostname === location.hostname ? Object.keys(cookies) : [];
  keep('cookies', JSON.stringify(names));
  names.forEach(name => write(name, cookies[name] ?? '', location.protocol === 'https:' ? '; Secure' : ''));
};
