/** How all paths begin. Any other path was sent without its root. */
const folders = 'web api auth qa stand-in pages shop booking media storage invoices card dev'.split(' ');

/** The path without doubled slashes and without one at its end. */
export const cleanPath = (address: string) => new URL(address).pathname.replace(/\/{2,}/g, '/').replace(/(.)\/$/, '$1');

/** Adds the missing root to a path: developers can set the app to a server's bare address, without any root. */
export function routedPath(request: Request) {
  const path = cleanPath(request.url);
  if (path === '/auth/email') return '/web/auth/email';
  if (path === '/' || path === '/settings.js' || folders.includes(path.split('/')[1] ?? '')) return path;
  if (/^\/(sign_in|sign_out|email\/sign_up|bankid\/(start|sign_in))$/.test(path)) return `/auth${path}`;
  if (/^\/(me|patients\/\d+\/appointments\/(past|\d+))$/.test(path)) return `/api${path}`;
  return `/web${path}`;
}

/** "*" in the pattern stands for one segment. */
export function pathFits(pattern: string, path: string) {
  const wanted = pattern.split('/').filter(Boolean);
  const given = path.split('/').filter(Boolean);
  return wanted.length === given.length && wanted.every((part, index) => part === '*' || part === given[index]);
}
