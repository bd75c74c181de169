// Takes the README's picture, docs/screens.png, from a freshly started app (npm start -- --fast): node scripts/media/screens.mjs [address]
// It needs ImageMagick.
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium, devices } from '@playwright/test';

const root = join(import.meta.dirname, '../..');
const address = process.argv[2] ?? 'http://localhost:3000';
const password = JSON.parse(readFileSync(join(root, '.local/settings.json'), 'utf8')).SEED_PASSWORD;
const phone = {
  ...devices['iPhone 14'],
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 1,
  locale: 'en-GB',
  permissions: ['notifications'],
};
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });

async function post(path, body, headers) {
  const answer = await fetch(address + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`${path}: ${answer.status}`);
  return answer.json();
}

/** Opens Today in English for a seeded patient. */
async function open(patient) {
  const { result } = await post('/auth/sign_in', { username: `${patient}@example.com`, password });
  const authorization = { Authorization: `JWT ${result.id_token}` };
  const stored = { AUTHENTICATION_HEADERS: authorization, REFRESH_TOKEN: result.refresh_token, SELECTED_LOCALE: 'en-SE' };
  const context = await browser.newContext(phone);
  await context.addInitScript(entries => {
    for (const [name, value] of Object.entries(entries)) localStorage.setItem(name, JSON.stringify(value));
  }, stored);
  const page = await context.newPage();
  await page.goto(address);
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click(); // last week's summary
  return { page, authorization };
}

async function photograph(page) {
  await page.waitForTimeout(2000); // for films, pictures and movements
  return (await page.screenshot()).toString('base64');
}

const { page: today, authorization } = await open('today');
const screens = [await photograph(today)];
await today
  .getByRole('button', { name: /^Exercise ?Stand on one leg/ })
  .last()
  .click();
screens.push(await photograph(today));

const talk = [
  ['patient', 'Hi Maria! My knee is a little stiff in the mornings.'],
  ['physiotherapist', 'That is common in the first weeks. It eases once you get moving.'],
  ['patient', 'Should I rest when it hurts?'],
  ['physiotherapist', 'Take a calm day, but keep moving.'],
  ['patient', 'I took the stairs today!'],
  ['physiotherapist', 'Well done, Astrid! Shall we make the exercises a bit harder next week?'],
  ['patient', 'Yes, please!'],
  ['physiotherapist', 'I’ll change your plan today.'],
];
for (const [from, body] of talk) {
  if (from === 'patient') await post('/web/messages', { to: 201, body }, authorization);
  else await post('/dev/patients/101/messages', { body });
}
await today.goto(address);
await today.getByRole('tab', { name: /Messages/ }).click();
screens.push(await photograph(today));

const { page: profile } = await open('selfcare');
await profile.getByRole('tab', { name: /Profile/ }).click();
await profile.getByText('Follow the pain in your right knee').evaluate(title => {
  title.style.scrollMarginTop = '70px';
  title.scrollIntoView();
});
screens.push(await photograph(profile));

const { page: group } = await open('group');
await group.getByRole('tab', { name: /Groups/ }).click();
await group.getByRole('button', { name: 'Close' }).click();
screens.push(await photograph(group));

const strip = await browser.newPage({ viewport: { width: 2230, height: 944 } });
await strip.setContent(`
  <style>
    body { margin: 0; padding: 50px; display: flex; gap: 45px; background: #C9D6E4 }
    img { border-radius: 32px }
  </style>
  ${screens.map(screen => `<img src="data:image/png;base64,${screen}">`).join('')}`);
const picture = await strip.screenshot();
await browser.close();
execFileSync('convert', ['-', '+dither', '-colors', '256', `png8:${join(root, 'docs/screens.png')}`], { input: picture });
