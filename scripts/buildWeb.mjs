// Builds the page into dist/web. Settings come from the environment, or later from the settings.js beside the page.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';

import { compressScripts } from './compressScripts.mjs';
import { assertNoTools } from './forPatients.mjs';
import { checkSettings } from './prepare.mjs';
import { splitSharedCode } from './splitSharedCode.mjs';

checkSettings();

const folder = process.argv[2] ?? 'dist/web';
rmSync(folder, { recursive: true, force: true });
const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const { status } = spawnSync(process.execPath, ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder], {
  stdio: 'inherit',
  env,
});
if (status !== 0) process.exit(status ?? 1);

if (env.PRODUCTION) assertNoTools(folder);

// What several screens share is fetched with the first of them: fetched ahead, it would hold up the sign-in page on slow lines.
const scripts = `${folder}/_expo/static/js/web`;
const shared = splitSharedCode(scripts, ['MainNavigator', 'TodayScreen']);
const needed = JSON.stringify(shared.map(({ name, users }) => [`/_expo/static/js/web/${name}`, users]));
const page = `${folder}/index.html`;
const html = readFileSync(page, 'utf8');
const [tags, runtime] =
  /<script src="[^"]*\/(__expo-metro-runtime[^"]*)" defer><\/script><script src="[^"]*__common[^"]*" defer>/.exec(html) ?? [];
if (!tags) throw new Error('Expo writes the page in a new way: it would ask for the file of shared code, which is gone');
// The list goes into the first script, not into the page: hosts may forbid scripts inside pages. Browsers keep it by its name for good.
const first = `sharedCode=${needed};${readFileSync(`${scripts}/${runtime}`, 'utf8')}`;
const firstName = `first-${createHash('md5').update(first).digest('hex')}.js`;
rmSync(`${scripts}/${runtime}`);
writeFileSync(`${scripts}/${firstName}`, first);
writeFileSync(page, html.replace(tags, `<script src="/_expo/static/js/web/${firstName}" defer>`));

await compressScripts(scripts);

/** What the sign-in page waits for, in bytes. This fails when an upgrade has undone a cut of metro.config.js. */
const limit = 250_000;
const names = [...readFileSync(page, 'utf8').matchAll(/<script src="(\/_expo\/[^"]+)"/g)].map(([, name]) => name);
const size = names.reduce((sum, name) => sum + statSync(`${folder}${name}.br`).size, 0);
if (size > limit) throw new Error(`The first page loads ${size} bytes of scripts, more than ${limit}: see "unused" in metro.config.js`);
