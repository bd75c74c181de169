import { sweep } from './sweep';

test('when the sign-in has run out, every screen leaves the patient with something to read or to press', async () => {
  expect(await sweep('refused')).toEqual([]);
}, 120_000);
