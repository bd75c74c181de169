import { screen } from '@testing-library/react';

import type { Insurer } from '@/core/insurance/insurers';
import { clearStorage } from '@/core/storage/storage';

import { insurerRecord, insurers } from '../../../server/data/insurers.ts';
import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

afterEach(clearStorage);

const insurer = (name: string): Insurer => insurerRecord(insurers.find(one => one.name === name)!);

async function check(name: string, memberId: string, answers?: Parameters<typeof playServer>[0]) {
  vi.stubGlobal('platformSettings', { BUILD_FOR_MARKET: 'US' });
  const server = playServer(answers);
  server.world.settings.async_processing_answers = 0;
  const params = { healthPlan: insurer(name), coverageType: 'Primary' } as const;
  const patient = await openApp(server, 'us', 'Coverage', { screen: 'CoverageIntro', params });
  await patient.type('Member ID', memberId);
  await patient.press('Continue');
  return { server, patient };
}

const noLongerValid = /^Your insurance may no longer be valid/;
const noAnswer = /^We can’t confirm your coverage right now/;

test.each([
  ['Birch Health', '7', 'You are covered'],
  ['Cedar Health', '7', /Your Cedar Health plan doesn’t cover this treatment/],
  ['Dogwood Health', '7', /Dogwood Health doesn’t cover this treatment/],
  ['Elm Health', '7', '14-day free trial'],
  ['Fir Health', '7', '$89.00 a month'], // its members get no free trial
  ['Grove Medicare', '7', '$89.00 a month'],
  ['Alder Health', 'WRONG', /^We couldn’t find your insurance/],
  ['Alder Health', 'INACTIVE', noLongerValid],
  ['Alder Health', 'DOWN', noAnswer],
])('%s with the member ID %s: %s', async (name, memberId, words) => {
  await check(name, memberId);
  await screen.findByText(words);
});

test('a reason that nobody knows is told in words too, and leads back to what was entered', async () => {
  const { patient } = await check('Alder Health', '7', { 'GET async_results/*': { status: 'failure', data: { cause: 'moon' } } });
  await screen.findByText(noAnswer);
  await patient.press('OK');
  expect(await screen.findByDisplayValue('7')).toBeTruthy();
});

test('a failed check stands by what was entered, and the insurer on record never replaces the chosen one', async () => {
  const { server, patient } = await check('Birch Health', '7', { 'POST us_insurance/verify_payer/2': [500, 200] });
  await screen.findByRole('dialog', { name: 'Sorry, something went wrong.' });
  await patient.press('OK');
  expect(await screen.findByRole('button', { name: 'Primary insurance, Birch Health' })).toBeTruthy();
  expect(server.received('POST us_insurance/update_insurance_data')).toHaveLength(0);
});
