import { screen } from '@testing-library/react';

import { links } from '@/platform/links';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

afterEach(() => vi.unstubAllGlobals());

async function openReferral(contact: object | number) {
  vi.stubGlobal('platformSettings', { BUILD_FOR_MARKET: 'US' });
  const patient = await openApp(playServer({ 'GET us_doctor_contact_info': contact }), 'us-trial', 'BookReferralCall');
  await patient.press('Continue');
  return patient;
}

const doctor = { first_name: 'Grace', last_name: 'Young', phone_number: '2025550123' };

test.each([404, { ...doctor, phone_number: null }, { error: 'no doctor' }])(
  'a contact that is not whole (%j) is asked for anew',
  async answer => {
    await openReferral(answer);
    expect(await screen.findByPlaceholderText('First name')).toHaveProperty('value', '');
  },
);

test('a contact that cannot be read is a failure', async () => {
  await openReferral({ ...doctor, phone_number: 5 });
  await screen.findByRole('dialog');
});

test('a changed contact lasts until the flow ends, as by the other way, which names the mailbox', async () => {
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  const { press, type } = await openReferral(doctor);
  await press('Change details');
  await type('Last name', 'er');
  await press('Back');
  await press('Change details');
  expect(await screen.findByLabelText('Last name')).toHaveProperty('value', 'Younger');

  await press('I’ll contact them myself');
  (await screen.findByRole('link', { name: 'support@us.korvana.example' })).click();
  expect(open).toHaveBeenCalledWith('mailto:support@us.korvana.example');
  await press('OK');
  expect(screen.queryByText('Get your referral yourself')).toBeNull();

  for (const button of [/Your options/, 'Continue', 'Change details']) await press(button);
  expect(await screen.findByLabelText('Last name')).toHaveProperty('value', 'Young');
});
