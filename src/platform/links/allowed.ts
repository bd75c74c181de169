// Addresses come from messages and servers, so everything that is not listed is refused: javascript:, data:, file:, intent: …
const schemes = new Set(['http', 'https', 'mailto', 'tel', 'sms', 'bankid', 'itms-apps', 'itms-appss', 'market']);

/** The scheme in lower case, or null for an address without one. */
export const schemeOf = (address: string): string | null => address.match(/^([a-z][a-z\d+.-]*):/i)?.[1]?.toLowerCase() ?? null;

export function checkMayOpen(address: string): void {
  const scheme = schemeOf(address);
  if (scheme === null || !schemes.has(scheme)) throw new Error(`Links of the kind "${scheme ?? 'none'}" are not opened`);
}
