import { I18nManager } from 'react-native';

import { WrappedError } from '@/core/errors';
import { reportError } from '@/core/telemetry/trace';
import { held } from '@/platform/held';
import { setPageLanguage } from '@/platform/pageLanguage';

import { formatMessage, readMessage } from './messageFormat';
import { tableOf, type TableTag } from './tables';
import type { TextArguments, TextName, TranslationKey } from './textKeys';

export class TranslationError extends WrappedError {
  constructor(message: string, cause?: unknown) {
    super('TranslationError', message, cause);
  }
}

export type TranslationParams = Record<string, string | number | undefined>;

/** The arguments that a key's text takes. A key known only at run time takes any. */
type ParamsOf<K extends TranslationKey> = string extends K
  ? TranslationParams
  : K extends `TRANSLATION.${infer N extends TextName}`
    ? TextArguments[N]
    : never;
type Arguments<K extends TranslationKey> = [TranslationKey] extends [K]
  ? [params?: TranslationParams]
  : Record<never, never> extends ParamsOf<K>
    ? [params?: ParamsOf<K> | TranslationParams]
    : [params: ParamsOf<K>];

const root = 'TRANSLATION.';
/** The language of the texts. */
export const textLocale = held('en-US');
let messages = new Map<string, ReturnType<typeof readMessage>>();

function lookUp(key: string, language: string): string | undefined {
  if (!key.startsWith(root)) return undefined;
  const name = key.slice(root.length) as TextName;
  const [base] = language.split('-');
  return tableOf(language as TableTag)?.[name] ?? tableOf(base as TableTag)?.[name];
}

/** The text of a key in the current language. It never fails: a missing or broken text shows empty and is reported. */
export function translate<K extends TranslationKey | ''>(key: K, ...[params]: K extends TranslationKey ? Arguments<K> : []): string {
  if (key === '') return '';
  const language = textLocale.get();
  if (language === 'cimode') return key;
  const text = lookUp(key, language);
  if (text === undefined) {
    reportError(new TranslationError(`missing key '${key}' in ${language}`));
    return '';
  }
  if (!text.includes('{')) return text;
  try {
    const message = messages.get(key) ?? readMessage(text);
    messages.set(key, message);
    return formatMessage(message, (params ?? {}) as TranslationParams, language);
  } catch (error) {
    reportError(new TranslationError(`parse error of key '${key}' in '${language}'`, error));
    return '';
  }
}

/** Later look-ups use this language. Its texts must have been fetched with `loadTexts`. */
export function updateTranslationLocale(locale: string) {
  I18nManager.forceRTL(false); // all languages of the app run from left to right, whatever the phone's own does
  if (locale === textLocale.get()) return;
  messages = new Map();
  setPageLanguage(locale);
  textLocale.set(locale);
}
