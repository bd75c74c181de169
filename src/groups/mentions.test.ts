import { findKeyword, followChange, mentionAtEnd, mentionInstead, withoutMarkup } from './mentions';

const anna = '@[Anna](12)';
const member = { userId: 12, firstName: 'Anna', avatars: { small: null, medium: null, large: null } };

test.each([
  { text: '', typed: 'Hej', now: 'Hej', caret: 3 },
  { text: `Hej ${anna} och`, typed: 'Hej Anna, och', now: `Hej ${anna}, och`, caret: 9 },
  { text: `Hej ${anna}`, typed: 'Hej Ann', now: 'Hej ', caret: 4 },
  { text: `Hej ${anna} och`, typed: 'Hej nna och', now: 'Hej  och', caret: 4 },
  { text: `Hej ${anna} och`, typed: 'Hej Axnna och', now: 'Hej Axnna och', caret: 6 },
  { text: `${anna}a`, typed: 'Anna', now: anna, caret: 4 },
  { text: `A${anna}`, typed: 'Anna', now: anna, caret: 0 },
  { text: anna, typed: 'AnnaAnna', now: `${anna}Anna`, caret: 8 },
  { text: `${anna} ${anna}`, typed: '', now: '', caret: 0 },
  { text: `Hej ${anna}!`, typed: 'Ny!', now: 'Ny!', caret: 2 },
])('"$text" that is made to read "$typed" keeps its other names', ({ text, typed, now, caret }) => {
  expect(followChange(text, typed)).toEqual({ text: now, caret });
});

test.each([
  { text: '@', keyword: '' },
  { text: 'Hej @an', keyword: 'an' },
  { text: 'Hej (@an', keyword: 'an' },
  { text: 'Hej @an ', keyword: undefined },
  { text: 'rut@example.com', keyword: undefined },
  { text: `Hej ${anna}`, keyword: undefined },
])('"$text" asks for members with "$keyword"', ({ text, keyword }) => {
  expect(findKeyword({ text, caret: withoutMarkup(text).length })).toBe(keyword);
});

test.each([
  { text: `${anna} och @a`, caret: 11, now: { text: `${anna} och ${anna} `, caret: 14 } },
  { text: 'Hej @an och', caret: 7, now: { text: `Hej ${anna} och`, caret: 9 } },
])('a member takes the place of what was typed in "$text"', ({ text, caret, now }) => {
  expect(mentionInstead({ text, caret }, member)).toEqual(now);
});

test.each([
  ['', [member], `${anna} `],
  ['I trappan.', [member, member], `I trappan. ${anna} ${anna} `],
  ['Hej ', [member], `Hej ${anna} `],
  ['Hej', [], 'Hej'],
])('behind "%s" come the names of those who are ticked', (text, members, now) => expect(mentionAtEnd(text, members)).toBe(now));
