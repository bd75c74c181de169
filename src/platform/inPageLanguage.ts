import { device } from './device';

type Language = 'en' | 'sv' | 'fr' | 'es';

/** The page's own language, which the app sets, comes before that of the device. */
export function inPageLanguage<Words>(words: Record<Language, Words>): Words {
  const page = typeof document === 'undefined' ? '' : document.documentElement.lang;
  const language = (page || device.localeIdentifier() || '').slice(0, 2).toLowerCase();
  return words[Object.hasOwn(words, language) ? (language as Language) : 'en'];
}
