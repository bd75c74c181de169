import { sweep } from './sweep';

test('when the answers cannot be read, every screen leaves the patient with something to read or to press', async () => {
  expect(await sweep('unreadable')).toEqual([]);
}, 120_000);
