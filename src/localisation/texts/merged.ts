import type { Texts } from '../textKeys';

/** One file of a table: its rows, and apart from them those that close a gap of this language. */
export interface TextModule {
  default: Texts;
  added?: Texts;
}

export const merged = (...modules: TextModule[]): Texts =>
  Object.assign({}, ...modules.flatMap(({ default: rows, added }) => [rows, added]));

/** Words for each value of a select argument, and what stands before them in the sentence. */
type Wordings = readonly [before: string, words: Readonly<Record<string, string>>];

/** A select that names a joint in the middle of a sentence. A value without words leaves nothing behind, not even a blank. */
export function select(argument: string, ...groups: readonly Wordings[]) {
  const arms = groups.flatMap(([before, words]) => Object.entries(words).map(([value, text]) => `${value} {${before}${text}}`));
  return `{${argument}, select, ${arms.join(' ')} other {}}`;
}
