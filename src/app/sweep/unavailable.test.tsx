import { sweep } from './sweep';

test('while the service is down, every screen leaves the patient with something to read or to press', async () => {
  expect(await sweep('unavailable')).toEqual([]);
}, 120_000);
