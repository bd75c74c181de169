import { Locale } from '@/core/enumerations/serverLocale';

import type { TranslationKey } from './textKeys';

const serverLocales: Record<string, Locale> = {
  'en-US': Locale.EN_US,
  'en-GB': Locale.EN_GB,
  'fr-FR': Locale.FR_FR,
  'sv-SE': Locale.SV_SE,
  'en-SE': Locale.EN_SE,
  en: Locale.EN_US,
  'es-US': Locale.ES_US,
  cimode: Locale.EN_US,
};

/** The server's name for one of the app's locales. */
export const localTypeFromLocal = (tag: string): Locale | undefined => serverLocales[tag];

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
