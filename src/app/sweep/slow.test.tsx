import { sweep } from './sweep';

test('on a slow line, every screen leaves the patient with something to read or to press', async () => {
  expect(await sweep('slow')).toEqual([]);
}, 120_000);
