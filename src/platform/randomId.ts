const hex = (byte: number) => byte.toString(16).padStart(2, '0');

/** A UUID of version 4. `crypto.randomUUID` exists only on https and localhost; this works on every page. */
export function randomId(): string {
  const [...bytes] = crypto.getRandomValues(new Uint8Array(16));
  const text = bytes.map(hex).join('');
  const variant = '89ab'[(bytes[8] ?? 0) % 4] ?? '8';
  return `${text.slice(0, 8)}-${text.slice(8, 12)}-4${text.slice(13, 16)}-${variant}${text.slice(17, 20)}-${text.slice(20)}`;
}
