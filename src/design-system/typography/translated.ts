import type { TextArguments, TextName, TranslationKey } from '@/localisation/textKeys';
import type { TranslationParams } from '@/localisation/translate';

/** A text by its key, as a component hands it on. The empty key stands for no text. */
export interface Translated {
  translate?: TranslationKey | '';
  translateParams?: TranslationParams;
}

type ArgumentsOf<Key> = Key extends `TRANSLATION.${infer Name extends TextName}` ? TextArguments[Name] : never;
/** The keys, among those given, whose text has a placeholder. */
type WithArguments<Key> = Key extends unknown ? (keyof ArgumentsOf<Key> extends never ? never : Key) : never;
type AllOf<Union> = (Union extends unknown ? (member: Union) => void : never) extends (all: infer All) => void ? All : never;

/** The arguments that this very text needs: leaving one out does not compile. A key that may be any key takes any. */
export type ArgumentsFor<Key extends TranslationKey> = [TranslationKey] extends [Key]
  ? unknown
  : [WithArguments<Key>] extends [never]
    ? unknown
    : { translateParams: AllOf<ArgumentsOf<WithArguments<Key>>> };

/** A text by its key, together with its arguments. */
export type Translation<Key extends TranslationKey> = { translate?: Key | '' } & ArgumentsFor<Key>;
