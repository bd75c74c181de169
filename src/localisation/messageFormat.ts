/** A message in ICU form, read into its parts: words, arguments, and choices between wordings. */
type Part = string | { argument: string } | { argument: string; kind: 'plural' | 'select'; arms: Record<string, Part[]> } | { count: true };

type MessageValues = Record<string, string | number | undefined>;

/** Reads the constructs that our texts use: `{name}`, plural and select with arms, `#` inside a plural. */
export function readMessage(text: string): Part[] {
  let at = 0;

  function fail(what: string): never {
    throw new Error(`${what} at ${at} of a message`);
  }
  const skipBlanks = () => {
    while (/\s/.test(text[at] ?? '')) at += 1;
  };
  const word = () => {
    skipBlanks();
    const found = /^[^\s{},]+/.exec(text.slice(at))?.[0] ?? fail('no name');
    at += found.length;
    skipBlanks();
    return found;
  };

  function readArms(inPlural: boolean) {
    const arms: Record<string, Part[]> = {};
    while (text[at] !== '}') {
      const name = word();
      if (text[at] !== '{') fail('no wording');
      at += 1;
      arms[name] = readParts(inPlural, true);
      skipBlanks();
    }
    return arms.other ? arms : fail('no other wording');
  }

  function readArgument(inPlural: boolean): Part {
    const argument = word();
    if (text[at] === '}') return { argument };
    at += 1; // the comma
    const kind = word();
    if (kind !== 'plural' && kind !== 'select') return fail(`unknown kind ${kind}`);
    at += 1;
    skipBlanks();
    return { argument, kind, arms: readArms(inPlural || kind === 'plural') };
  }

  function readParts(inPlural: boolean, nested: boolean): Part[] {
    const parts: Part[] = [];
    while (at < text.length) {
      if (text[at] === '}') return nested ? ((at += 1), parts) : fail('unexpected end of an argument');
      if (text[at] === '{') {
        at += 1;
        parts.push(readArgument(inPlural));
        if (text[at] !== '}') fail('unfinished argument');
        at += 1;
      } else if (inPlural && text[at] === '#') {
        at += 1;
        parts.push({ count: true });
      } else {
        const words = (inPlural ? /^[^{}#]+/ : /^[^{}]+/).exec(text.slice(at))?.[0] ?? '';
        at += words.length;
        parts.push(words);
      }
    }
    return nested ? fail('unfinished wording') : parts;
  }

  return readParts(false, false);
}

/** English, Spanish and Swedish count one thing apart from all else, French also none and less than two. */
const isOne = (count: number, language: string) => (language.startsWith('fr') ? count >= 0 && count < 2 : count === 1);

/** Puts the values in. A missing one fails: half a sentence helps nobody. */
export function formatMessage(parts: Part[], values: MessageValues, language: string, count?: number): string {
  const written = (value: string | number, useGrouping: boolean) => {
    if (typeof value === 'string') return value;
    if (Number.isInteger(value) && Math.abs(value) < 1000) return String(value); // a formatter takes long to make
    return new Intl.NumberFormat(language, { maximumFractionDigits: 2, useGrouping }).format(value);
  };

  return parts
    .map(part => {
      if (typeof part === 'string') return part;
      if ('count' in part) return written(count ?? 0, true);
      const value = values[part.argument];
      if (value === undefined || value === null) throw new Error(`no value for {${part.argument}}`);
      if (!('kind' in part)) return written(value, false);
      if (part.kind === 'select') return formatMessage(part.arms[value] ?? part.arms.other ?? [], values, language, count);
      const number = Number(value);
      const arm = part.arms[`=${number}`] ?? (isOne(number, language) ? part.arms.one : undefined) ?? part.arms.other ?? [];
      return formatMessage(arm, values, language, number);
    })
    .join('');
}

/** Words for each value of a select argument, and what stands before them in the sentence. */
type Wordings = readonly [before: string, words: Readonly<Record<string, string>>];

/**
 * Writes a select that names a joint in the middle of a sentence. A value without words leaves nothing behind, not even a blank.
 * It lies here because the first page loads this file anyway: in one of its own it would hold up Today.
 */
export function select(argument: string, ...groups: readonly Wordings[]) {
  const arms = groups.flatMap(([before, words]) => Object.entries(words).map(([value, text]) => `${value} {${before}${text}}`));
  return `{${argument}, select, ${arms.join(' ')} other {}}`;
}
