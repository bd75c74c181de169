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
