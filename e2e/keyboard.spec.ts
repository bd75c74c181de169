import type { Locator, Page } from '@playwright/test';

import { closeSummary, expect, test } from './app';

test.slow(); // a keyboard passes every stop on its way

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Goes on with Tab until the keyboard is there. */
async function reach(target: Locator) {
  await expect(target).toBeVisible();
  const page = target.page();
  for (let stops = 0; stops < 80; stops++) {
    if (await target.evaluate(element => element === document.activeElement)) return;
    await page.keyboard.press('Tab');
  }
  throw new Error(`The keyboard does not come to ${String(target)}`);
}

async function press(target: Locator, key = 'Enter') {
  await reach(target);
  await target.page().waitForTimeout(350); // a sooner press may count as a slip
  await target.page().keyboard.press(key);
}

/** Gives the second answer to one question after the other, until something else is to be done. */
async function answer(page: Page, until: Locator) {
  const open = page.locator('[role=radiogroup]:not(:has([aria-checked=true]))');
  while (!(await until.isVisible())) {
    await reach(open.first().getByRole('radio').nth(1));
    await page.keyboard.press('Space');
  }
}

test('a weekly report is answered and sent', async ({ openAs }) => {
  const page = await openAs('knee');
  await closeSummary(page);
  await press(button(page, /Veckorapport/));
  await press(page.getByRole('radio', { name: '3', exact: true }), 'Space');
  await press(button(page, 'Spara'));
  await expect(page.getByText('Tack')).toBeVisible();
});

test('each step of a long report begins at its name', async ({ openAs }) => {
  const page = await openAs('hip');
  await press(button(page, 'Frågeformulär').first());
  await press(button(page, 'Starta'));
  const next = button(page, 'Nästa');
  const name = page.getByRole('heading', { level: 1 });
  await expect(name).toBeFocused();
  for (const step of ['Träning och aktivitet', 'Allmän hälsa', 'Allmän hälsa', 'Allmän hälsa']) {
    await answer(page, next);
    await press(next);
    await expect(name).toHaveText(step);
    await expect(name).toBeFocused();
  }
  await press(page.getByRole('slider'), 'ArrowDown');
  await expect(page.getByRole('status')).toHaveText('49');
  await press(next);
  await expect(name).toBeFocused();
  await answer(page, button(page, 'Spara'));
  await press(button(page, 'Spara'));
  await expect(page.getByText('Tack')).toBeVisible();
});

test('a film shows its controls for as long as the keyboard is on them', async ({ openAs }) => {
  const page = await openAs('today');
  await closeSummary(page);
  await press(button(page, /^Övning ?Stå på ett ben/));
  await press(button(page, 'Spela upp videon'));
  const pause = button(page, 'Pausa');
  await expect(pause).toBeFocused();
  await page.waitForTimeout(3000); // longer than controls stay for a finger
  await expect(pause).toBeFocused();
  await page.keyboard.press('Enter');
  const film = page.locator('video');
  await expect(film).toHaveJSProperty('paused', true);
  await expect(button(page, 'Spela upp')).toBeFocused();
  await page.waitForTimeout(350);
  await page.keyboard.press('Enter');
  await expect(film).toHaveJSProperty('paused', false);
  await expect(pause).toBeFocused();

  await film.evaluate((element: HTMLVideoElement) => (element.currentTime = element.duration));
  await expect(button(page, 'Spela upp videon')).toBeFocused();
  await press(button(page, 'Spela upp videon'));
  await expect(pause).toBeFocused();

  await reach(button(page, 'Fortsätt'));
  await expect(pause).toBeHidden();
});

test('each step of a purchase begins at its heading', async ({ openAs }) => {
  const page = await openAs('selfcare');
  await closeSummary(page);
  await press(page.getByRole('tab', { name: /Meddelanden/ }));
  await press(button(page, 'Boka vårdsamtal'));
  const sheet = page.getByRole('dialog', { name: 'Betalning' });
  await expect(sheet.getByRole('heading', { name: 'Hur mycket hjälp vill du ha?' })).toBeFocused();
  const goOn = sheet.getByTestId('selectConsultationCTA');
  await press(goOn);
  const payment = sheet.getByRole('heading', { name: 'Boka vårdsamtal' });
  await expect(payment).toBeFocused();
  await press(button(page, 'Tillbaka'));
  await expect(goOn).toBeFocused();
  await press(goOn);
  await expect(payment).toBeFocused();
  await press(button(page, /^Bekräfta/));
  await expect(sheet.getByRole('alert')).toHaveText('Betalningen är klar');
});

test('after a message has been sent, the next can be typed at once', async ({ openAs }) => {
  const page = await openAs('chat');
  await closeSummary(page);
  await press(page.getByRole('tab', { name: /Meddelanden/ }));
  const field = page.getByRole('textbox');
  await reach(field);
  await page.keyboard.type('Hej');
  await press(button(page, 'Skicka'));
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();
});
