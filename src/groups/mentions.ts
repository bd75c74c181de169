import type { GroupMember } from './group';

/** A mention stands in a text as "@[Anna](12)": the first name and the member's id. */
const mention = /@\[([^[\]]*)\]\(([^()]*)\)/g;

export interface MentionPart {
  text: string;
  /** Of the member who is mentioned. */
  mentionedId?: string;
}

/** Cuts a text into mentions, as the names alone, and what lies between them. */
export function findMentions(text: string): MentionPart[] {
  const parts: MentionPart[] = [];
  let end = 0;
  for (const found of text.matchAll(mention)) {
    const [markup, name = '', mentionedId] = found;
    parts.push({ text: text.slice(end, found.index) }, { text: name, mentionedId });
    end = found.index + markup.length;
  }
  return [...parts, { text: text.slice(end) }].filter(part => part.text);
}

const write = ({ text, mentionedId }: MentionPart) => (mentionedId === undefined ? text : `@[${text}](${mentionedId})`);

/** The service's own account has no id. */
const mentionOf = ({ firstName, userId }: GroupMember) => write({ text: firstName, mentionedId: String(userId ?? 'KV') });

/** Puts names behind a text, each with a blank after it. */
export const mentionAtEnd = (text: string, members: readonly GroupMember[]) =>
  members.reduce((written, member) => `${written}${mentionOf(member)} `, members.length > 0 ? text.replace(/\S$/, '$& ') : text);

/** A text as it is read. */
export const withoutMarkup = (text: string) =>
  findMentions(text)
    .map(part => part.text)
    .join('');

/** A text with mentions, and where the patient writes in it as it is read. */
export interface Writing {
  text: string;
  caret: number;
}

/** Each part with where it begins and ends as the text is read. */
function findPlaces(text: string) {
  let to = 0;
  return findMentions(text).map(part => {
    const from = to;
    to += part.text.length;
    return { ...part, from, to };
  });
}

/** What stays of a text when that between two places, as it is read, is written anew. A name of which a letter goes, goes as a whole. */
function around(text: string, start: number, end: number) {
  let before = '';
  let after = '';
  for (const part of findPlaces(text)) {
    if (part.to <= start) before += write(part);
    else if (part.from >= end) after += write(part);
    else if (part.mentionedId === undefined || start === end) {
      // Letters typed into a name make plain words of it.
      before += part.text.slice(0, Math.max(0, start - part.from));
      after += part.text.slice(end - part.from);
    }
  }
  return { before, after };
}

/** Puts what the patient has made of the readable text into the text with its mentions. */
export function followChange(text: string, changed: string): Writing {
  const read = withoutMarkup(text);
  const shorter = Math.min(read.length, changed.length);
  let same = 0;
  while (same < shorter && read[same] === changed[same]) same++;
  let sameAtEnd = 0;
  while (sameAtEnd < shorter && read.at(-1 - sameAtEnd) === changed.at(-1 - sameAtEnd)) sameAtEnd++;

  // Of a repeated letter nobody can tell which one came or went: not that of a name, if another will do.
  const ways = Array.from({ length: Math.max(0, same + sameAtEnd - shorter) + 1 }, (_, index) => {
    const start = same - index;
    return { start, end: read.length - Math.min(sameAtEnd, shorter - start) };
  });
  const names = findPlaces(text).filter(part => part.mentionedId !== undefined);
  const sparing = ways.find(({ start, end }) => !names.some(name => start < name.to && end > name.from));
  const { start, end } = sparing ?? ways[0] ?? { start: 0, end: read.length };

  const { before, after } = around(text, start, end);
  const typed = changed.slice(start, changed.length - (read.length - end));
  return { text: before + typed + after, caret: withoutMarkup(before).length + typed.length };
}

/** What follows an "@" that the patient is typing; undefined while they are naming nobody. */
export const findKeyword = ({ text, caret }: Writing) => /(?:^|[^\p{L}\p{N}])@([^\s@]*)$/u.exec(withoutMarkup(text).slice(0, caret))?.[1];

/** Puts a member in place of the "@" and the letters after it. */
export function mentionInstead(writing: Writing, member: GroupMember): Writing {
  const { text, caret } = writing;
  const { before, after } = around(text, caret - 1 - (findKeyword(writing) ?? '').length, caret);
  const start = before + mentionOf(member);
  return { text: `${start} ${after.replace(/^ /, '')}`, caret: withoutMarkup(start).length + 1 };
}
