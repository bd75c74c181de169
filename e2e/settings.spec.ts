import { closeSummary, expect, leaveAndReturn, pressAgain, telemetry, test } from './app';

const settings = '/#/app/settings';

test.use({ timezoneId: 'America/New_York' }); // a time on the patient's wall must not follow it

test('a failed sign-out is told and can be tried again; a finished one outlasts a reload', async ({ openAs, server }) => {
  await server.rule({ method: 'POST', path: '/auth/sign_out', status: 500, times: 1 });
  const page = await openAs('today', settings);
  const logOut = page.getByRole('button', { name: 'Logga ut' });
  const landing = page.getByRole('button', { name: 'Skapa konto' });
  await logOut.click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Astrid Berg')).toBeVisible();

  await pressAgain(logOut);
  await expect(landing).toBeVisible();
  await page.reload();
  await expect(landing).toBeVisible();
});

test('a failed change of the reminder time is told, and the next try saves the very time that was chosen', async ({ openAs, server }) => {
  await server.rule({ method: 'PUT', path: '/web/patients/101', status: 503, times: 1 });
  const page = await openAs('today', settings);
  const time = page.getByRole('button', { name: /^Påminn mig klockan/ });
  async function choose(hour: string, minute: string) {
    await pressAgain(time);
    const [hours, minutes] = await page.getByTestId('timePickerModal').getByRole('combobox').all();
    await hours?.selectOption(hour);
    await minutes?.selectOption(minute);
    await page.getByRole('button', { name: 'Spara' }).click();
  }
  await page.getByRole('button', { name: 'Notiser' }).click();
  await expect(time).toHaveText('10:00');

  await choose('07', '30');
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(time).toHaveText('10:00');

  await choose('07', '30');
  await expect(time).toHaveText('07:30');
  const saves = await server.received('PUT', '/web/patients/101');
  expect(saves.at(-1)?.body).toEqual({ patient_profile: { daily_reminder_time: '07:30' } });
});

test('a late answer to one setting takes no newer one back', async ({ openAs }) => {
  const page = await openAs('today', settings);
  await page.getByRole('button', { name: 'Notiser' }).click();
  const emails = page.getByRole('switch', { name: /e-post/i });
  const time = page.getByRole('button', { name: /^Påminn mig klockan/ });
  let arrive = () => {};
  const isLate = new Promise<void>(resolve => {
    arrive = resolve;
  });
  await page.route('**/web/patients/101', async route => {
    const response = await route.fetch();
    if (route.request().postData()?.includes('unsubscribed')) await isLate;
    await route.fulfill({ response });
  });
  const isSaved = page.waitForResponse(answer => Boolean(answer.request().postData()?.includes('unsubscribed')));

  await emails.click();
  await time.click();
  await page.getByTestId('timePickerModal').getByRole('combobox').first().selectOption('07');
  await page.getByRole('button', { name: 'Spara' }).click();
  await expect(time).toBeEnabled();
  await expect(time).toHaveText('07:00');
  arrive();
  await isSaved;
  await page.waitForTimeout(500);
  await expect(time).toHaveText('07:00');
  await expect(emails).not.toBeChecked();
});

test('the whole app follows a new language at once, and keeps it', async ({ openAs }) => {
  const page = await openAs('today', settings);
  await page.getByRole('button', { name: 'Svenska' }).click();
  await page.getByRole('radio', { name: 'English' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
  await page.reload();
  await closeSummary(page);
  await expect(page.getByRole('tab', { name: 'Profile' })).toBeVisible();
});

test('a refused name and number stay typed, and go out again without blanks and hyphens', async ({ openAs, server }) => {
  await server.rule({ method: 'PUT', path: '/web/patients/101', status: 422, times: 1 });
  const page = await openAs('today', settings);
  await page.getByRole('button', { name: 'Astrid Berg' }).click();
  const name = page.getByRole('textbox', { name: 'Vad vill du bli kallad?' });
  const phone = page.getByRole('textbox', { name: 'Telefonnummer' });
  const save = page.getByRole('button', { name: 'Spara' });
  await phone.fill('070-123 45 67');
  await name.fill('  ');
  await save.click();
  await expect(page.getByText('Fyll i namnet du använder')).toBeVisible();
  expect(await server.received('PUT', '/web/patients/101')).toHaveLength(0);

  await name.fill('Asta');
  await pressAgain(save);
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(name).toHaveValue('Asta');
  await server.rule({ method: 'GET', path: '/api/me', status: 503 }); // what was saved is saved
  await pressAgain(save);
  await expect.poll(() => telemetry(page)).toContain('Phone number edited');
  await expect(page.getByRole('dialog')).toBeHidden();
  const saves = await server.received('PUT', '/web/patients/101');
  expect(saves.at(-1)?.body).toEqual({ preferred_name: 'Asta', patient_profile: { phone_number: '0701234567' } });

  await leaveAndReturn(page, () => server.steer('PATCH', 'patients/101', { user: { preferred_name: 'Bea' } })); // on another device
  await expect(name).toHaveValue('Bea');
});

test('the account begins from what is stored after it was left, and from what was typed while that is being saved', async ({
  openAs,
  server,
}) => {
  const page = await openAs('today', settings);
  const account = page.getByRole('button', { name: 'Astrid Berg' });
  const name = page.getByRole('textbox', { name: 'Vad vill du bli kallad?' });
  const save = page.getByRole('button', { name: 'Spara' });
  await account.click();
  await name.fill('Asta');
  await page.goBack();
  await pressAgain(account);
  await expect(name).toHaveValue('');

  await name.fill('Asta');
  await server.rule({ method: 'PUT', path: '/web/patients/101', delay_ms: 2000 });
  await save.click();
  await page.goBack();
  await pressAgain(account);
  await expect(name).toHaveValue('Asta');
  await name.fill('Bea');
  await pressAgain(save);
  const statuses = async () => (await server.received('PUT', '/web/patients/101')).map(({ status }) => status);
  await expect.poll(statuses).toEqual([200, 200]);
  expect(await server.steer('PATCH', 'patients/101', {})).toMatchObject({ preferred_name: 'Bea' });
  await expect.poll(() => telemetry(page)).toContain('Phone number edited');
  await page.goBack();
  await pressAgain(account);
  await expect(name).toHaveValue('Bea');
});

test('closing the account asks first, leads back when it fails, and ends the sign-in', async ({ openAs, server }) => {
  await server.rule({ method: 'POST', path: '/web/patients/101/close_account', status: 500, times: 1 });
  const page = await openAs('today', settings);
  const close = page.getByRole('button', { name: 'Avsluta konto' });
  await page.getByRole('button', { name: 'Astrid Berg' }).click();
  await close.click();
  await page.getByRole('button', { name: 'Ja' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();

  await pressAgain(close);
  await page.getByRole('button', { name: 'Ja' }).click();
  await expect(page.getByRole('button', { name: 'Skapa konto' })).toBeVisible();
});

test('the shop loads after Today, and the back button steps through its pages before it leaves the tab', async ({ openAs, server }) => {
  const page = await openAs('today');
  const shop = page.frameLocator('iframe');
  const goBack = () => page.evaluate(() => history.back());
  await expect(page.getByText('Hej, Astrid')).toBeVisible();
  expect(await server.received('GET', '/shop/collections/all')).toHaveLength(0);
  await closeSummary(page);
  await page.getByRole('tab', { name: 'Butik' }).click();
  await shop.getByRole('link', { name: 'Knee support' }).click();
  await expect(shop.getByText('Comes in four sizes')).toBeVisible();
  await goBack();
  await expect(shop.getByRole('link', { name: 'Knee support' })).toBeVisible();
  await goBack();
  await expect(page.getByText('Hej, Astrid')).toBeVisible();
});
