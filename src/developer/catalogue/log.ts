import { held } from '@/platform/held';

/** What the stories have told, newest first. */
export const told = held<readonly string[]>([]);

const worded = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

/** For what a component calls: shows it in the catalogue's log and in the console. */
export function log(...values: unknown[]) {
  console.log(...values);
  told.set([values.map(worded).join(' '), ...told.get()]);
}
