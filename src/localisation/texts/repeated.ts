import type { TextName, Texts } from '../textKeys';

/** The rows of a language's table that a region words the same, so that they are written only once. */
export function repeated<Table extends Texts, Name extends keyof Table & TextName>(
  table: Table,
  names: readonly Name[],
): Pick<Table, Name> {
  return Object.fromEntries(names.map(name => [name, table[name]])) as Pick<Table, Name>;
}
