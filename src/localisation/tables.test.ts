import { readFileSync } from 'node:fs';

import { IntlMessageFormat } from 'intl-messageformat';

import { formatMessage, readMessage } from './messageFormat';
import { loadTexts, tableOf, type TableTag } from './tables';
import type { TextName, Texts } from './textKeys';

const tags: TableTag[] = ['en', 'en-US', 'en-GB', 'en-SE', 'es', 'es-US', 'fr-FR', 'sv'];
const tables = {} as Record<TableTag, Texts>;

/** Which tables hold the texts that some languages do without. A table such as en-GB has only what differs from its language's own. */
const wanted = new Map<TableTag, Set<string>>(tags.map(tag => [tag, new Set<string>()]));
for (const row of readFileSync(`${import.meta.dirname}/coverage/keys.tsv`, 'utf8')
  .trim()
  .split('\n')
  .slice(1)) {
  const [name = '', full = '', overlays = ''] = row.split('\t');
  for (const tag of `${full},${overlays}`.split(',')) wanted.get(tag as TableTag)?.add(name);
}

/** A text that the list does not name is wanted in every language. */
const listed = new Set([...wanted.values()].flatMap(names => [...names]));
for (const [, name = ''] of readFileSync(`${import.meta.dirname}/textKeys.ts`, 'utf8').matchAll(/^  '?([\w.-]+)'?: /gm)) {
  if (!listed.has(name)) for (const tag of ['en', 'es', 'fr-FR', 'sv'] as const) wanted.get(tag)?.add(name);
}

beforeAll(async () => {
  for (const tag of tags) {
    await loadTexts(tag, { signedIn: true });
    tables[tag] = tableOf(tag) ?? {};
  }
});

test.each(tags)('%s has every text that it should have', tag => {
  const base = tables[tag.split('-')[0] as TableTag];
  const missing = [...(wanted.get(tag) ?? [])].filter(name => !(name in tables[tag]) && !(base && name in base));
  expect(missing).toEqual([]);
});

test('every message reads in every language, with none, one, two and five of what it counts', () => {
  const broken: string[] = [];
  for (const tag of tags) {
    for (const [name, text] of Object.entries(tables[tag])) {
      if (!text.includes('{') && !text.includes('}')) continue;
      for (const count of [0, 1, 2, 5]) {
        const names = [...text.matchAll(/\{\s*(\w+)\s*(?:,\s*(\w+))?/g)].map(
          ([, argument, kind]) => [argument, kind === 'select' ? 'other' : count] as const,
        );
        const values = Object.fromEntries(names);
        try {
          const ours = formatMessage(readMessage(text), values, tag);
          const theirs = new IntlMessageFormat(text, tag, undefined, { ignoreTag: true }).format(values);
          if (ours !== theirs) broken.push(`${tag} ${name}: "${ours}" is not "${String(theirs)}"`);
        } catch (error) {
          broken.push(`${tag} ${name}: ${String(error)}`);
        }
      }
    }
  }
  expect(broken).toEqual([]);
});

test('apostrophes are curved, and no French question mark begins a line', () => {
  const badlySet = tags.flatMap(tag => {
    const fault = tag === 'fr-FR' ? /\w'\w| [?!;:»]|« / : /\w'\w/;
    return Object.entries(tables[tag]).filter(([, text]) => fault.test(text));
  });
  expect(badlySet).toEqual([]);
});

test.each(['{name', 'a } b', '{n, plural, one {#}}', '{n, date, short}'])('refuses the broken message %s', text => {
  expect(() => readMessage(text)).toThrow();
});

test('joined sentences keep the blanks between their pieces', () => {
  const pieces: TextName[] = [
    'ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_START',
    'ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_MIDDLE',
  ];
  for (const tag of ['en', 'es', 'fr-FR', 'sv'] as const) for (const piece of pieces) expect(tables[tag][piece]).toMatch(/ $/);
});
