import { act, screen } from '@testing-library/react';

import { clearStorage } from '@/core/storage/storage';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

afterEach(clearStorage);

const record = 'GET us_insurance/patient_insurance/*';
const found = (status: string, copay_consent: boolean, second?: string) => ({
  insurance_found: true,
  data: {
    status,
    copay_consent,
    insurance_company_name: 'Cedar Health',
    member_id: 'C1',
    secondary_payer: second ? { status: second, copay_consent: false, insurance_company_name: 'Alder Health', member_id: 'A2' } : null,
  },
});

async function openSettings(answer: Parameters<typeof playServer>[0]) {
  vi.stubGlobal('platformSettings', { BUILD_FOR_MARKET: 'US' });
  const server = playServer(answer);
  const patient = await openApp(server, 'us', 'Settings', { screen: 'CoverageSettings', initial: false });
  return { server, patient };
}

test.each([
  [found('eligible', true), /copay/i, ['C1', 'No secondary insurance']],
  [found('ineligible', true, 'eligible'), /^We are in network/, ['C1', 'A2']],
  [found('ineligible', true, 'ineligible'), /^The insurance below doesn’t cover/, ['C1', 'A2']],
  [{ insurance_found: false }, /^The insurance below doesn’t cover/, ['No primary insurance', 'No secondary insurance']],
])('an insurance is told in plain words: %#', async (answer, alert, insurers) => {
  await openSettings({ [record]: answer });
  await screen.findByText(alert);
  for (const words of insurers) expect(screen.getByText(words)).toBeTruthy();
});

test('a record that is gone on return pays nothing, and its insurer stays in view', async () => {
  const { server, patient } = await openSettings({ [record]: found('eligible', false) });
  await patient.press('Change insurance');
  await screen.findByRole('heading', { name: 'Check your coverage' });
  server.answer(record, { insurance_found: false });
  act(() => history.back());
  await patient.press('Close');
  await screen.findByText(/^The insurance below doesn’t cover/);
  expect(screen.getByText('C1')).toBeTruthy();
});

test('a coverage that cannot be read is told of, and leads back to the settings', async () => {
  const { patient } = await openSettings({ [record]: 500 });
  await patient.press('OK');
  await screen.findByRole('heading', { name: 'Settings' });
  expect(screen.queryByText('Billing')).toBeNull();
});
