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

/**
 * A text by its key together with the arguments that this very text needs: leaving one out does not compile.
 * A key that is only known to be some key takes any arguments.
 */
export type Translation<Key extends TranslationKey> = { translate?: Key | '' } & ([TranslationKey] extends [Key]
  ? unknown
  : [WithArguments<Key>] extends [never]
    ? unknown
    : { translateParams: AllOf<ArgumentsOf<WithArguments<Key>>> });
