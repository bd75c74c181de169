import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { createApp } from './app.ts';
import { withWebBuild } from './webBuild.ts';

const root = mkdtempSync(join(tmpdir(), 'web-'));
mkdirSync(join(root, '_expo'));
for (const ending of ['', '.br', '.gz']) writeFileSync(join(root, `_expo/app-1f.js${ending}`), `written${ending}`);
const site = withWebBuild(createApp(), root);

test.each([
  ['gzip, deflate, br', 'br', 'written.br'],
  ['gzip', 'gzip', 'written.gz'],
  ['identity', null, 'written'],
])('a browser that accepts %s gets the smallest such script, to keep for good', async (readable, encoding, body) => {
  const answer = await site.request('/_expo/app-1f.js', { headers: { 'Accept-Encoding': readable } });
  expect(answer.headers.get('Content-Encoding')).toBe(encoding);
  expect(answer.headers.get('Content-Type')).toContain('javascript');
  expect(answer.headers.get('Cache-Control')).toContain('immutable');
  expect(await answer.text()).toBe(body);
});
