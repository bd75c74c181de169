/** The picked files by their "blob:" addresses: pages with a strict security header may show these, but not fetch them. */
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
