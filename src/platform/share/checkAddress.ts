import { localServer } from '../localServer';

/** Files come over https only, or from the server on this machine. */
export function checkFileAddress(address: string): void {
  const server = localServer();
  if (!address.startsWith('https://') && !(server && address.startsWith(`${server}/`)))
    throw new Error('Files are fetched over https only');
}
