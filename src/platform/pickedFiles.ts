/** Behind their "blob:" addresses, which pages with a strict security header may show but not fetch. */
const picked = new Map<string, Blob>();

/** The file and its address live as long as the page. */
export function addressOf(file: Blob): string {
  const address = URL.createObjectURL(file);
  picked.set(address, file);
  return address;
}

export function fileAt(address: string): Blob {
  const file = picked.get(address);
  if (!file) throw new Error('No file was picked under this address');
  return file;
}
