import type { Locator, Page } from '@playwright/test';

import { closeSummary, expect, finger, pressAgain, tapMessage, telemetry, test } from './app';

test.slow(); // some sixty answers each

const next = (page: Page) => page.getByRole('button', { name: 'Nästa' });
const save = (page: Page) => page.getByRole('button', { name: 'Spara' });
const heading = (page: Page, name: string) => page.getByRole('heading', { level: 1, name });

/** Chooses the second answer to one question after the other, until something else is to be done. */
async function answer(page: Page, until: Locator = next(page)) {
  const open = page.locator('[role=radiogroup]:not(:has([aria-checked=true]))');
  while (!(await until.isVisible())) await open.first().getByRole('radio').nth(1).press('Space');
}

/** Sets today's health as hands do that cannot drag. */
async function tapHealth(page: Page) {
  const place = async () => (await page.getByTestId('dashContainer').boundingBox())!;
  /** Where the line of a value is now. */
  async function line(value: number) {
    const { x, y, height } = await place();
    return { x: x + 20, y: y + 20 + ((100 - value) / 100) * (height - 40) };
  }
  const health = page.getByRole('status');

  await page.setViewportSize({ width: 390, height: 600 }); // too low for the whole ruler
  const { y } = await place();
  const finger = await page.context().newCDPSession(page);
  async function touch(value: number, ...ways: number[]) {
    const start = await line(value);
    for (const way of [0, ...ways]) {
      const touchPoints = [{ x: start.x, y: start.y - way }];
      await finger.send('Input.dispatchTouchEvent', { type: way ? 'touchMove' : 'touchStart', touchPoints });
    }
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }
  const stillness = page.evaluate(
    () => new Promise<void>(done => addEventListener('scrollend', () => done(), { capture: true, once: true })),
  );
  await touch(80, 40, 80);
  await stillness; // it glides on for a moment
  expect((await place()).y).toBeLessThan(y);
  await expect(health).toBeEmpty(); // the page was scrolled, and nothing chosen
  await touch(70, 6, 12);
  await expect(health).toHaveText(/^7\d$/); // a finger that trembles has tapped all the same
  for (const value of [50, 53, 80, 100, 0]) {
    const { x, y } = await line(value);
    await page.touchscreen.tap(x, y);
    await expect(health).toHaveText(String(value));
  }
  const still = await place();
  await touch(0, 40, 80);
  await expect(health).toHaveText(/^[12]\d$/); // the knob goes with the finger,
  expect(await place()).toEqual(still); // and the page does not
}

/** From the questions on today's health to the end of its scale: the same for everybody. */
async function answerGeneralHealth(page: Page) {
  await answer(page);
  await next(page).click();
  const tap = await finger(next(page));
  await tap(0);
  await page.getByRole('slider').waitFor();
  await tap(0.3); // by a hand that taps twice: it sets nothing
  await tapHealth(page);
  await next(page).click();
}

test('a first report whose save fails keeps every answer, and goes out again as it was', async ({ openAs, server }) => {
  const page = await openAs('back');
  await closeSummary(page);
  await page.getByRole('button', { name: 'Inte nu' }).click(); // the week's offer of a resistance band
  await page.getByRole('button', { name: 'Frågeformulär' }).first().click();
  await page.getByRole('button', { name: 'Starta' }).click();

  await answer(page);
  await next(page).click();
  const statements = page.getByRole('checkbox');
  await answer(page, statements.first());
  await statements.nth(0).click();
  await statements.nth(12).click();
  await answer(page);
  await next(page).click();
  await answerGeneralHealth(page);
  await answer(page, save(page));
  const consent = page.getByRole('checkbox', { name: /forskningspolicyn/ });
  await consent.click();

  await tapMessage(page, { type: 'daily_reminder' });
  await page.getByRole('button', { name: 'Frågeformulär' }).first().click();
  await page.getByRole('button', { name: 'Starta' }).click();
  await expect(consent).toBeChecked(); // a tapped message costs nothing

  await server.rule({ method: 'PUT', path: '/web/patients/*/w1_health_reports/*', status: 500, times: 1 });
  await save(page).click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.locator('[role=radiogroup]:not(:has([aria-checked=true]))')).toHaveCount(0);
  await server.rule({ method: 'PUT', path: '/web/patients/*/w1_health_reports/*', delay_ms: 1500 });
  await pressAgain(save(page));
  await page.getByRole('radio').first().press('Space'); // what is on its way cannot be changed
  await expect(page.getByRole('radio').first()).not.toBeChecked();
  await page.getByTestId('titleBarCloseButton').getByRole('button').click();
  await expect(page.getByRole('dialog')).toContainText('Vill du avsluta?');
  await expect(page.getByText('Tack')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden(); // nothing is lost any more

  const reports = await server.received('PUT', '/web/patients/*/w1_health_reports/*');
  const [failed, repeated, ...more] = reports.map(({ body }) => body as { rmdq: Record<string, string> });
  expect(more).toEqual([]);
  expect(repeated).toEqual(failed);
  const rmdq = repeated?.rmdq ?? {};
  expect(Object.keys(rmdq)).toHaveLength(25);
  expect(Object.keys(rmdq).filter(name => rmdq[name] === 'true')).toEqual(['stay_at_home', 'painful_back']);
  expect(await server.bodies('PUT', '/web/patients/*')).toEqual([{ patient_profile: { research_consent_state: 'yes' } }]);
});

test("the browser's back button goes through the steps, closes what lies above them, and asks before answers are lost", async ({
  openAs,
}) => {
  const page = await openAs('hip');
  await page.getByRole('button', { name: 'Frågeformulär' }).first().click();
  await page.getByRole('button', { name: 'Starta' }).click();
  await answer(page);
  await next(page).click();
  await expect(heading(page, 'Träning och aktivitet')).toBeVisible();

  await tapMessage(page);
  await page.getByRole('tab', { name: 'I dag' }).click();
  await page.getByRole('button', { name: 'Frågeformulär' }).first().click();
  await pressAgain(page.getByRole('button', { name: 'Starta' }));
  await expect(heading(page, 'Träning och aktivitet')).toBeVisible();

  await page.goBack();
  await expect(heading(page, 'Sjukdomshistoria')).toBeVisible();
  const otherJoints = page.getByRole('group', { name: /^Har du ont i någon annan led/ });
  await otherJoints.getByRole('radio', { name: 'Ja' }).click();
  await next(page).click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Några svar saknas');
  await expect(page.getByRole('alert')).toHaveCount(0);

  await page.goBack();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('alert')).toBeVisible();

  await page.goBack();
  await dialog.getByRole('button', { name: 'Nej' }).click();
  await expect(otherJoints.getByRole('radio', { name: 'Ja' })).toBeChecked();
  await page.goBack();
  await dialog.getByRole('button', { name: 'Ja' }).click();
  await expect(dialog).toBeHidden();
  await pressAgain(page.getByRole('button', { name: 'Starta' }));
  await expect(page.getByRole('radio').first()).not.toBeChecked();
  await expect(next(page)).toBeHidden();
});

test('a follow-up report ends with stars for the physiotherapist and an invitation to a friend', async ({ openAs, server }) => {
  const page = await openAs('hand');
  await closeSummary(page);
  await page.getByRole('button', { name: 'Frågeformulär' }).nth(1).click();
  await page.getByRole('button', { name: 'Starta' }).click();

  await page.getByRole('checkbox', { name: 'Nacke' }).click();
  await page.getByRole('checkbox', { name: 'Ingen ledvärk' }).last().click();
  await answer(page);
  await next(page).click();
  await answer(page);
  await next(page).click();
  await answerGeneralHealth(page);
  await answer(page);
  await next(page).click();

  await page.getByRole('radio', { name: '4/5' }).click();
  await page.getByRole('radio', { name: '6', exact: true }).click();
  const invite = page.getByRole('button', { name: 'Bjud in en vän' });
  await expect(invite).toBeHidden();
  await page.getByRole('radio', { name: '7', exact: true }).click();
  await invite.click();
  await expect(page.getByTestId('shareWindow')).toContainText('bjuder in dig');
  await page.getByTestId('shareClose').click();
  await page.getByRole('button', { name: 'Inte just nu' }).click();
  await expect(invite).toBeHidden();

  const reports = '/web/patients/*/followup_health_reports/*';
  await server.rule({ method: 'PUT', path: '/web/patients/*', status: 500 }); // the consents
  await server.rule({ method: 'PUT', path: reports, delay_ms: 1500 });
  await save(page).click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  expect((await server.received('PUT', reports)).map(({ status }) => status)).toEqual([200]); // not still on its way
  await pressAgain(save(page));
  await expect(page.getByText('Tack')).toBeVisible();
  const steps = (await telemetry(page)).match(/(?<="Follow-up step changed".*?"step":)\d/g);
  expect(steps).toEqual(['1', '2', '3', '4', '5', '6', '7']);

  const [report] = await server.received('PUT', reports);
  expect(report).toMatchObject({
    status: 200,
    body: { pain_locations: [{ location: 'neck' }], therapist_appreciation: '4', recommend_others: 7 },
  });
  expect(report?.body).not.toHaveProperty('hand_specific_finger_joints');
});
