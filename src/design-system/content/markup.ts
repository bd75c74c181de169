import { characterEntitiesHtml4 } from 'character-entities-html4';

export interface MarkupElement {
  name: string;
  attributes: Record<string, string>;
  children: Markup[];
}
export type Markup = string | MarkupElement;

/** What the reader passes over, with all that stands inside. */
const foreign = /<!--[\s\S]*?(?:-->|$)|<(script|style)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;
const tokens = /<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^>"'])*)>|[^<]+|</gi;
const attribute = /([a-z][a-z0-9-]*)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/gi;
const withoutEnd = ['br', 'hr', 'img', 'wbr'];

/** Also the accented letters, as editors of the service's texts write them. */
const named = new Map([...Object.entries(characterEntitiesHtml4), ['apos', "'"]]);
const character = (code: number) => (code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '\ufffd');

function decode(text: string): string {
  return text.replace(/&(?:#x([0-9a-f]+)|#(\d+)|([a-z][a-z0-9]*));/gi, (whole, hexadecimal?: string, decimal?: string, name?: string) => {
    if (hexadecimal) return character(parseInt(hexadecimal, 16));
    return decimal ? character(Number(decimal)) : (named.get(name ?? '') ?? whole);
  });
}

const readAttributes = (text: string) =>
  Object.fromEntries(
    [...text.matchAll(attribute)].map(([, name = '', double, single, bare]) => [
      name.toLowerCase(),
      decode(double ?? single ?? bare ?? ''),
    ]),
  );

/** Reads the simple HTML of our texts and of the service into a tree. Nothing in it is ever handed to a browser as HTML. */
export function readMarkup(html: string): Markup[] {
  const root: MarkupElement = { name: '', attributes: {}, children: [] };
  let open = [root];
  const add = (child: Markup) => {
    const siblings = open.at(-1)?.children ?? [];
    const last = siblings.at(-1);
    if (typeof child === 'string' && typeof last === 'string') siblings[siblings.length - 1] = last + child;
    else siblings.push(child);
  };

  for (const [token, end, tag, attributes = ''] of html.replace(foreign, '').matchAll(tokens)) {
    const name = tag?.toLowerCase();
    if (name && end) {
      const at = open.findLastIndex(element => element.name === name);
      if (at > 0) open = open.slice(0, at);
    } else if (name) {
      const element = { name, attributes: readAttributes(attributes), children: [] };
      add(element);
      if (!withoutEnd.includes(name) && !attributes.endsWith('/')) open.push(element);
    } else {
      add(decode(token));
    }
  }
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
