import { notLoaded } from './useSentMessages';

const yes = (after: number, at: number) => ({ to: 201, body: 'Ja', after, at });
const loaded = (...ids: number[]) => ids.map(id => ({ id, body: 'Ja' }));

// The loaded page was asked for at 10.
test.each([
  ['sent before the page was asked for', [yes(40, 9)], loaded(41), []],
  ['sent since, and the late page holds it', [yes(40, 11)], loaded(41, 7), []],
  ['sent since, and only an older one reads the same', [yes(40, 11)], loaded(7), [11]],
  ['two sent, and the page holds the first', [yes(40, 9), yes(40, 11)], loaded(41), [11]],
  ['two sent, and the late page holds both', [yes(40, 11), yes(41, 12)], loaded(42, 41), []],
  ['sent before the chat was loaded', [yes(Infinity, 11)], loaded(7), [11]],
])('a message stands in the chat once: %s', (_when, sent, own, shown) => {
  expect(notLoaded(sent, own, 10).map(({ at }) => at)).toEqual(shown);
});
