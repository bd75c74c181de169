/** What a stand-in keeps between visits. Phones, and browsers that forbid storage, keep it until the app ends. */
const inMemory = new Map<string, string>();
const fullName = (name: string) => `platform.${name}`;

export function getKept(name: string): string | null {
  try {
    return localStorage.getItem(fullName(name)) ?? inMemory.get(name) ?? null;
  } catch {
    return inMemory.get(name) ?? null;
  }
}

export function keep(name: string, value: string): void {
  inMemory.set(name, value);
  try {
    localStorage.setItem(fullName(name), value);
  } catch {
    // the copy in memory serves until the page is closed
  }
}
