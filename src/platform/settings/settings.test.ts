import { setting } from '.';

afterEach(() => vi.unstubAllGlobals());

// A settings.js is written by hand.
test.each([
  [{ DEBUG_INFO: 'true' }, undefined, 'true'],
  [{ DEBUG_INFO: '' }, undefined, undefined],
  [{ DEBUG_INFO: 'true', PRODUCTION: '' }, undefined, 'true'],
  [{ DEBUG_INFO: 'true', PRODUCTION: 'false' }, 'true', undefined],
  [{ DEBUG_INFO: 'true', PRODUCTION: true }, 'true', undefined],
])('%o makes PRODUCTION %s and DEBUG_INFO %s', (settings, production, debugInfo) => {
  vi.stubGlobal('platformSettings', settings);
  expect([setting('PRODUCTION'), setting('DEBUG_INFO')]).toEqual([production, debugInfo]);
});
