import { closeSummary, expect, press, pressAgain, telemetry, test, typeCard } from './app';

test('a goal that could not be saved keeps its entries, also for a later try, which shows on My page', async ({ openAs, server }) => {
  const goal = '/web/patients/122/goals/5';
  await server.rule({ method: 'PUT', path: goal, status: 500, times: 1 });
  const page = await openAs('selfcare');
  await closeSummary(page);
  await page.getByRole('tab', { name: 'Min sida' }).click();
  await expect(page.getByRole('img', { name: 'Start 5, Smärta 1, Mål 2' })).toBeVisible();
  await press(page, 'Ändra målet');

  const target = page.getByRole('textbox', { name: 'Vilket resultat vill du nå i funktionstestet?' });
  const tooHigh = page.getByText('Målet för funktion kan vara högst 35');
  const save = page.getByRole('button', { name: 'Spara' });
  await target.fill('36');
  await save.click();
  await expect(tooHigh).toBeVisible();
  expect(await server.received('PUT', goal)).toHaveLength(0);
  await target.fill('07');
  await expect(tooHigh).toBeHidden();

  await page.getByRole('radio', { name: '0', exact: true }).click();
  await pressAgain(save);
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('textbox', { name: 'Vad vill du uppnå?' })).toHaveValue('Gå en mil i skogen');
  await expect(target).toHaveValue('07');
  await expect(page.getByRole('radio', { name: '0', exact: true })).toBeChecked();

  for (let looks = 0; looks < 2; looks += 1) {
    await page.goBack();
    await press(page, 'Ändra målet');
  }
  await pressAgain(save);
  await expect(page.getByText('Fysisk funktionFrån15till7')).toBeVisible();
  await expect(page.getByText('Från 5 till 1-80%')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Start 5, Smärta 1', exact: true })).toBeVisible();
  const sent = await server.received('PUT', goal);
  expect(sent.at(-1)?.body).toEqual({ free_text: 'Gå en mil i skogen', functionality: '07', pain: '0' });
});

test('a goal can be changed again only once its last change is known', async ({ openAs, server }) => {
  await server.rule({ method: 'PUT', path: '/web/patients/122/goals/5', delay_ms: 2000 });
  const page = await openAs('selfcare');
  await closeSummary(page);
  await page.getByRole('tab', { name: 'Min sida' }).click();
  const edit = page.getByRole('button', { name: 'Ändra målet' });
  const text = page.getByRole('textbox', { name: 'Vad vill du uppnå?' });
  await edit.click();
  await text.fill('Dansa hela natten');
  await page.getByRole('button', { name: 'Spara' }).click();
  await page.goBack();
  await expect(edit).toBeDisabled();
  await edit.click();
  await expect(text).toHaveValue('Dansa hela natten');
});

test('if the goal cannot be loaded, the patient is not asked for a new one, and the rest of the page shows', async ({ openAs, server }) => {
  await server.rule({ path: '/web/patients/*/goals', status: 500, times: 4 });
  const page = await openAs('selfcare');
  await closeSummary(page);
  await page.getByRole('tab', { name: 'Min sida' }).click();

  await expect(page.getByRole('img', { name: 'Start 5, Smärta 1' })).toBeVisible();
  const tryAgain = page.getByRole('button', { name: 'Försök igen' });
  await expect(tryAgain).toBeVisible({ timeout: 15_000 });
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('button', { name: 'Sätt ett mål' })).toBeHidden();

  await tryAgain.click();
  await expect(page.getByText('Gå en mil i skogen')).toBeVisible();
});

test('a goal is set and deleted only once, although the answers to the first tries are lost', async ({ openAs, server }) => {
  const answerIsLost = (method: string, path: string) => server.steer('POST', 'rules', { method, path, after: true, status: 502 });
  const page = await openAs('guided');
  await closeSummary(page);
  await page.getByRole('tab', { name: 'Min sida' }).click();
  const create = page.getByRole('button', { name: 'Sätt ett mål' });
  await create.click();
  await page.getByRole('textbox', { name: 'Vad vill du uppnå?' }).fill('Lyfta barnbarnen');
  await answerIsLost('POST', '/web/patients/124/goals');
  const save = page.getByRole('button', { name: 'Spara' });
  await save.click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await answerIsLost('PUT', '/web/patients/124/goals/*');
  await pressAgain(save);
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await server.rule({ method: 'GET', path: '/web/patients/124/goals', delay_ms: 5000, times: 1 }); // My page does not know of it yet
  await page.goBack();
  await pressAgain(create);
  await pressAgain(save);
  await page.getByRole('button', { name: 'Ändra målet' }).click();
  expect(await server.received('POST', '/web/patients/124/goals')).toHaveLength(1);

  const remove = page.getByRole('button', { name: 'Ta bort målet' });
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Ta bort' });
  for (const next of [save, remove]) {
    await answerIsLost('DELETE', '/web/patients/124/goals/*');
    await pressAgain(remove);
    await confirm.click();
    await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
    await pressAgain(next);
    if (next === save) await press(page, 'Ändra målet'); // they have thought better of it
  }
  await confirm.click();
  await expect(create).toBeVisible();
});

test('patients without a treatment need not wait for the joints to be offered the rest', async ({ openAs, server }) => {
  await server.rule({ path: '/web/patients/*/treatment_switching/available_joints', status: 500, times: 4 });
  const page = await openAs('explore');

  await page.getByRole('button', { name: /^Vårdsamtal/ }).click();
  await page.getByRole('button', { name: 'Stäng' }).click();
  await page.getByRole('button', { name: /Besök butiken$/ }).click();
  await expect(page.getByRole('tab', { name: 'Butik', selected: true })).toBeVisible();

  await page.getByRole('tab', { name: 'I dag' }).click();
  await page.getByRole('button', { name: 'Försök igen' }).click({ timeout: 15_000 });
  await page.getByRole('button', { name: /Börja behandlingen$/ }).click();
  await expect(page.getByText('Handled')).toBeVisible();
});

test('a call that was paid for leads to the chat, although the news of it fails to come', async ({ openAs, server }) => {
  test.slow();
  const page = await openAs('explore');
  await page.getByRole('button', { name: /^Vårdsamtal/ }).click();
  await page.getByRole('button', { name: 'Fortsätt' }).click();
  await typeCard(page);
  await server.rule({ path: '/api/me', status: 500 });
  await page.getByRole('button', { name: 'Bekräfta' }).click();

  // The service hears of the payment after some seconds.
  await expect(page.getByRole('tab', { name: 'Meddelanden', selected: true })).toBeVisible({ timeout: 20_000 });
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a friend is invited from Today, and an invitation that is not sent does not count as one', async ({ openAs, server }) => {
  await server.steer('PATCH', 'settings', { experiments: { invite_a_friend: 'variant_1', premium_heads_up_activity: 'control' } });
  const page = await openAs('neck');
  await closeSummary(page);
  await page.getByRole('button', { name: /^Bjud in en vän/ }).click();
  const invite = page.getByRole('button', { name: 'Bjud in en vän', exact: true });
  await invite.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Stäng' }).click();

  await pressAgain(page.getByRole('button', { name: 'Inte just nu' }));
  await expect(invite).toBeHidden();
  const told = await telemetry(page);
  expect(told).toContain('Patient Invite Initiated');
  expect(told).toContain('Patient Invite Postponed');
  expect(told).not.toContain('Patient Invite Sent');
});
