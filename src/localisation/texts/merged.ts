import type { Texts } from '../textKeys';

/** One file of a table: its rows, and apart from them those that close a gap of this language. */
export interface TextModule {
  default: Texts;
  added?: Texts;
}

export const merged = (...modules: TextModule[]): Texts =>
  Object.assign({}, ...modules.flatMap(({ default: rows, added }) => [rows, added]));
