import type { TranslationKey } from './textKeys';

/** The languages that the app accepts. In "cimode" every text shows as its key. */
export const Locales = ['en-US', 'en-GB', 'fr-FR', 'sv-SE', 'en-SE', 'en', 'es-US', 'cimode'] as const;
export type Locale = (typeof Locales)[number];

/** The languages as the server names them; the app's own tags are mapped onto these. */
export const ServerLocale = {
  EN_DE: 'EN_DE',
  EN_FR: 'EN_FR',
  EN_GB: 'EN_GB',
  EN_SE: 'EN_SE',
  EN_US: 'EN_US',
  FR_FR: 'FR_FR',
  SV_SE: 'SV_SE',
  ES_US: 'ES_US',
} as const;
export type ServerLocale = (typeof ServerLocale)[keyof typeof ServerLocale];

const serverLocales: Record<string, ServerLocale> = {
  'en-US': ServerLocale.EN_US,
  'en-GB': ServerLocale.EN_GB,
  'fr-FR': ServerLocale.FR_FR,
  'sv-SE': ServerLocale.SV_SE,
  'en-SE': ServerLocale.EN_SE,
  en: ServerLocale.EN_US,
  'es-US': ServerLocale.ES_US,
  cimode: ServerLocale.EN_US,
};

/** The server's name for one of the app's locales. */
export const localTypeFromLocal = (tag: string): ServerLocale | undefined => serverLocales[tag];

const languageNames: Record<string, TranslationKey> = {
  en: 'TRANSLATION.LANGUAGE.ENGLISH',
  cimode: 'TRANSLATION.LANGUAGE.ENGLISH',
  fr: 'TRANSLATION.LANGUAGE.FRENCH',
  sv: 'TRANSLATION.LANGUAGE.SWEDISH',
  es: 'TRANSLATION.LANGUAGE.SPANISH',
};

export const languageCode = (tag: string) => tag.split('-')[0] ?? tag;

export const languageName = (tag: string): TranslationKey | undefined =>
  tag in serverLocales ? languageNames[languageCode(tag)] : undefined;
