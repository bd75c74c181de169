import { findWebAddresses } from './webAddresses';

test.each([
  ['do 1.5 sets, see www.x.se.', { 'www.x.se': 'http://www.x.se' }],
  ['Ring 1177, eller läs 1177.se/knä (t.ex. i dag).Sedan', { '1177.se/knä': 'http://1177.se/knä' }],
  [
    'HTTPS://a.example/b?c=d.e#f, (korvana.com)!',
    { 'HTTPS://a.example/b?c=d.e#f': 'HTTPS://a.example/b?c=d.e#f', 'korvana.com': 'http://korvana.com' },
  ],
  ['maria@korvana.se or www. or https://', {}],
])('the addresses in "%s" open what was pressed', (text, expected) => {
  const parts = findWebAddresses(text);
  expect(parts.map(part => part.text).join('')).toBe(text);
  expect(Object.fromEntries(parts.flatMap(part => (part.address ? [[part.text, part.address]] : [])))).toEqual(expected);
});
