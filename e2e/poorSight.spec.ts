import type { Locator, Page } from '@playwright/test';

import { closeSummary, expect, press, test } from './app';
import { startIntake } from './intake';

/** How far a text's colour stands out from the ground that it lies on, from 1 to 21. */
const contrast = (text: Locator) =>
  text.evaluate(element => {
    const parts = (color: string) => (color.match(/[\d.]+/g) ?? []).map(Number);
    const lightness = (color: string) => {
      const [red = 0, green = 0, blue = 0] = parts(color).map(part => {
        const share = part / 255;
        return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
      });
      return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
    };
    let ground: Element = element;
    while (parts(getComputedStyle(ground).backgroundColor)[3] === 0 && ground.parentElement) ground = ground.parentElement;
    const [dark = 0, light = 0] = [getComputedStyle(element).color, getComputedStyle(ground).backgroundColor]
      .map(lightness)
      .sort((one, other) => one - other);
    return (light + 0.05) / (dark + 0.05);
  });

async function expectReadable(page: Page, ...texts: (string | RegExp)[]) {
  for (const text of texts) {
    const place = page.getByText(text, { exact: true }).filter({ visible: true }).last();
    await expect(place).toBeVisible();
    expect(await contrast(place), String(text)).toBeGreaterThan(4.5);
  }
}

test('words that decide an answer stand out from their ground', async ({ page, openAs }) => {
  await page.goto('/');
  await expectReadable(page, 'Logga in');

  await openAs('knee');
  await closeSummary(page);
  await expectReadable(page, 'Meddelanden', 'Min sida');
  await page.getByRole('button', { name: /Veckorapport/ }).click();
  await expectReadable(page, 'Ingen smärta', 'Outhärdlig smärta');
  await press(page, 'Stäng');
  await page.getByTestId('myPageTabBarButton').click();
  await expectReadable(page, /^ \/ \d+$/, /^-\d+%$/, /^\+\d+%$/);
});

test('every tab has one main heading', async ({ openAs }) => {
  const page = await openAs('today');
  await closeSummary(page);
  for (const [tab, heading] of [
    ['I dag', 'Hej, Astrid'],
    ['Meddelanden', 'Maria Lind'],
    ['Min sida', 'Hej Astrid'],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByRole('heading', { level: 1 })).toHaveText(heading);
  }
});

test('the advice before a test stands out from its ground', async ({ openAs }) => {
  const page = await openAs('today');
  await closeSummary(page);
  await page.getByRole('button', { name: /Test/ }).first().click();
  await expectReadable(page, 'Innan du börjar');
});

test('a form that is not complete is reached by keyboard, says what is missing, and reads it out with the field', async ({ page }) => {
  await page.goto('/');
  await press(page, 'Logga in');
  const submit = page.getByTestId('doLogin');
  await page.getByTestId('passwordInput').focus();
  for (let stops = 0; stops < 4 && !(await submit.evaluate(button => button === document.activeElement)); stops += 1) {
    await page.keyboard.press('Tab');
  }
  await expect(submit).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('emailInput')).toHaveAccessibleDescription('Fyll i det här fältet');

  await page.getByTestId('emailInput').fill('knee@example.com');
  await page.getByTestId('passwordInput').fill('not the password');
  await page.waitForTimeout(350); // a sooner press counts as a slip
  await submit.press('Enter');
  await expect(page.getByTestId('errorMessage')).toBeVisible();
  await expect(submit).toBeFocused(); // also after a refusal
});

test('answers and progress are named after their question', async ({ openAs }) => {
  const page = await openAs('new');
  await startIntake(page);
  const question = 'Vad vill du ha hjälp med?';
  await expect(page.getByRole('radiogroup', { name: question })).toBeVisible();
  await expect(page.getByRole('progressbar', { name: question })).toBeVisible();
});

test.describe('enlarged to 200 % on a phone', () => {
  test.use({ viewport: { width: 195, height: 422 } });

  test('every tab shows its whole name, the chat breaks no word, and no button lies over the words', async ({ page, openAs }) => {
    await page.addInitScript(() => (globalThis.platformPreset = { permissions: { notifications: 'denied' } }));
    await openAs('today');
    const words = page.getByText(/tillåta notiser för/);
    const isUnder = async (button: Locator) =>
      words.evaluate(
        (text, { x, y, width, height }) => document.elementsFromPoint(x + width / 2, y + height / 2).includes(text),
        (await button.boundingBox())!,
      );
    await expect(words).toBeVisible();
    expect(await isUnder(page.getByRole('button', { name: 'Tillåt inte' }))).toBe(false);
    await press(page, /^Tillåt$/);
    await closeSummary(page);

    for (const name of ['I dag', 'Meddelanden', 'Grupper', 'Butik', 'Min sida']) {
      const label = page.getByRole('tab', { name }).getByText(name, { exact: true });
      expect(await label.evaluate(text => text.scrollWidth - text.clientWidth), name).toBeLessThanOrEqual(1);
    }

    await page.getByRole('tab', { name: 'Meddelanden' }).click();
    const lines = await page.getByText(/^Välkommen! .* fysioterapeut\.$/).evaluate(({ firstChild }) => {
      const lastWord = document.createRange();
      lastWord.selectNodeContents(firstChild!);
      lastWord.setStart(firstChild!, firstChild!.textContent!.lastIndexOf(' ') + 1);
      return lastWord.getClientRects().length;
    });
    expect(lines).toBe(1);
  });

  test('long French words neither push the way out of the library away nor lie over each other in a question', async ({ page, openAs }) => {
    await page.addInitScript(() => localStorage.setItem('SELECTED_MARKET', '"FR"'));
    await openAs('france');
    await press(page, 'OK');
    await page.getByRole('tab', { name: 'Ma page' }).click();
    await press(page, /^Bibliothèque/i);
    const close = page.getByTestId('activityLibraryCloseButton');
    await close.waitFor();
    const { x, width } = (await close.boundingBox())!;
    expect(x + width).toBeLessThanOrEqual(195);
    await close.click();

    await press(page, 'Réglages');
    await page.getByTestId('AccountSettingsItem').click();
    await page.getByTestId('closeAccount').click();
    const [no, yes] = [page.getByTestId('genericModalButton-0'), page.getByTestId('genericModalButton-1')];
    expect((await yes.boundingBox())!.y).toBeGreaterThan((await no.boundingBox())!.y);
  });
});
