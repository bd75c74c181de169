import { Parser } from 'htmlparser2';

export interface MarkupElement {
  name: string;
  attributes: Record<string, string>;
  children: Markup[];
}
export type Markup = string | MarkupElement;

/** Reads an HTML text into a tree. Nothing in it is ever handed to a browser as HTML. */
export function readMarkup(html: string): Markup[] {
  const root: MarkupElement = { name: '', attributes: {}, children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag(name, attributes) {
      const element = { name, attributes, children: [] };
      open.at(-1)?.children.push(element);
      open.push(element);
    },
    ontext(text) {
      const siblings = open.at(-1)?.children ?? [];
      const last = siblings.at(-1);
      if (typeof last === 'string') siblings[siblings.length - 1] = last + text;
      else siblings.push(text);
    },
    onclosetag() {
      open.pop();
    },
  });
  parser.end(html);
  return root.children;
}

const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** A text that reads the same once it stands in markup: a name can neither break the sentence nor bring a link. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"']/g, sign => signs[sign] ?? sign);

/** What a pressed link may lead to: a page, an e-mail, a call, or one of the codes that screens know, such as "SUPPORT". */
export const isSafeTarget = (target: string) => {
  // Browsers pass over blanks and control signs when they look for the scheme.
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(target.replace(/[\s\p{Cc}]/gu, ''))?.[1];
  return !scheme || ['http', 'https', 'mailto', 'tel'].includes(scheme.toLowerCase());
};
