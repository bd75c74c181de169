import { RequestError } from '@/core/server/errors';

import type { Texts } from './textKeys';
import first from './texts/first';

export type TableTag = 'en' | 'en-US' | 'en-GB' | 'en-SE' | 'es' | 'es-US' | 'fr-FR' | 'sv';

/** What signed-out screens say, and what the rest of the app says: two parts, so that sign-in stands early. */
type Parts = Record<'start' | 'signedIn', () => Promise<{ default: Texts }>>;

const parts: Record<TableTag, Parts> = {
  en: { start: () => import('./texts/start/en'), signedIn: () => import('./texts/signedIn/en') },
  'en-US': { start: () => import('./texts/start/en-US'), signedIn: () => import('./texts/signedIn/en-US') },
  'en-GB': { start: () => import('./texts/start/en-GB'), signedIn: () => import('./texts/signedIn/en-GB') },
  'en-SE': { start: () => import('./texts/start/en-SE'), signedIn: () => import('./texts/signedIn/en-SE') },
  es: { start: () => import('./texts/start/es'), signedIn: () => import('./texts/signedIn/es') },
  'es-US': { start: () => import('./texts/start/es-US'), signedIn: () => import('./texts/signedIn/es-US') },
  'fr-FR': { start: () => import('./texts/start/fr-FR'), signedIn: () => import('./texts/signedIn/fr-FR') },
  sv: { start: () => import('./texts/start/sv'), signedIn: () => import('./texts/signedIn/sv') },
};
const isTable = (tag: string): tag is TableTag => tag in parts;

const tables: Partial<Record<TableTag, Texts>> = { ...first };
const loaded = new Set<string>();

export const tableOf = (tag: TableTag): Texts | undefined => tables[tag];

async function loadPart(tag: TableTag, part: keyof Parts) {
  const name = `${tag} ${part}`;
  if (loaded.has(name)) return;
  const texts = (await parts[tag][part]()).default;
  tables[tag] = { ...tables[tag], ...texts };
  loaded.add(name);
}

/**
 * Fetches the texts of a locale, its own table and its language's. A screen never shows half a language:
 * whoever switches the language waits for this first. `signedIn` asks for the texts of the whole app.
 */
export async function loadTexts(locale: string, { signedIn }: { signedIn: boolean }) {
  const tags = [...new Set([locale, locale.split('-')[0] ?? locale])].filter(isTable);
  const wanted: (keyof Parts)[] = signedIn ? ['start', 'signedIn'] : ['start'];
  try {
    await Promise.all(tags.flatMap(tag => wanted.map(part => loadPart(tag, part))));
  } catch (error) {
    throw new RequestError(`texts of ${locale} could not be fetched`, error);
  }
}
