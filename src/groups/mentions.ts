import type { GroupMember } from './group';

/** A mention stands in a text as "@[Anna](12)": the first name and the member's id. */
const mention = /@\[([^[\]]*)\]\(([^()]*)\)/g;

export interface MentionPart {
  text: string;
  /** Of the member who is mentioned. */
  mentionedId?: string;
}

/** Splits a text into its mentions, reduced to the names, and the words between them. */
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

/** Appends mentions to a text, each followed by a blank. */
export const mentionAtEnd = (text: string, members: readonly GroupMember[]) =>
  members.reduce((written, member) => `${written}${mentionOf(member)} `, members.length > 0 ? text.replace(/\S$/, '$& ') : text);

/** The text as the patient sees it. */
export const withoutMarkup = (text: string) =>
  findMentions(text)
    .map(part => part.text)
    .join('');

/** A text with markup, and the position of the caret in the text as the patient sees it. */
export interface Writing {
  text: string;
  caret: number;
}

/** The parts of a text, with their start and end in the text as the patient sees it. */
function findPlaces(text: string) {
  let to = 0;
  return findMentions(text).map(part => {
    const from = to;
    to += part.text.length;
    return { ...part, from, to };
  });
}

/** What remains before and after a visible range that is replaced. A mention that loses a letter is removed as a whole. */
function around(text: string, start: number, end: number) {
  let before = '';
  let after = '';
  for (const part of findPlaces(text)) {
    if (part.to <= start) before += write(part);
    else if (part.from >= end) after += write(part);
    else if (part.mentionedId === undefined || start === end) {
      // Letters typed into a mention turn it into plain text.
      before += part.text.slice(0, Math.max(0, start - part.from));
      after += part.text.slice(end - part.from);
    }
  }
  return { before, after };
}

/** Applies a change that the patient made to the visible text to the text with markup. */
export function followChange(text: string, changed: string): Writing {
  const read = withoutMarkup(text);
  const shorter = Math.min(read.length, changed.length);
  let same = 0;
  while (same < shorter && read[same] === changed[same]) same++;
  let sameAtEnd = 0;
  while (sameAtEnd < shorter && read.at(-1 - sameAtEnd) === changed.at(-1 - sameAtEnd)) sameAtEnd++;

  // Between equal letters, the change may have happened in several places. Choose one that leaves the mentions whole.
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

/** What is typed between an "@" and the caret; undefined without an "@". */
export const findKeyword = ({ text, caret }: Writing) => /(?:^|[^\p{L}\p{N}])@([^\s@]*)$/u.exec(withoutMarkup(text).slice(0, caret))?.[1];

/** Replaces the "@" and the letters after it with a mention. */
export function mentionInstead(writing: Writing, member: GroupMember): Writing {
  const { text, caret } = writing;
  const { before, after } = around(text, caret - 1 - (findKeyword(writing) ?? '').length, caret);
  const start = before + mentionOf(member);
  return { text: `${start} ${after.replace(/^ /, '')}`, caret: withoutMarkup(start).length + 1 };
}
