import { sweep } from './sweep';

test('offline, every screen leaves the patient with something to read or to press', async () => {
  expect(await sweep('offline')).toEqual([]);
}, 120_000);
