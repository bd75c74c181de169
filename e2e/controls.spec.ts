import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { expect, test } from './app';

test.use({ settings: { DEBUG_INFO: 'true' } });

/** What keeps patients with a screen reader or a keyboard out. The design's colours are settled, so their contrast is left out. */
async function barriers(page: Page) {
  test.slow(); // it looks at every element of long pages
  const { violations } = await new AxeBuilder({ page })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'])
    .disableRules('color-contrast')
    .analyze();
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

async function openControls(page: Page, address = '/') {
  await page.goto(address);
  for (const name of ['Debug', 'Catalogue', 'All states']) await page.getByRole('button', { name, exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Controls' })).toBeVisible();
}

/** Everything that reaches beyond the page's sides, and every line or placeholder that does not fit into its place. */
const cutOff = (page: Page) =>
  page.getByTestId('controlsScreen').evaluate(screen => {
    const canvas = document.createElement('canvas').getContext('2d')!;
    const isCut = (element: Element) => {
      const { left, right, width } = element.getBoundingClientRect();
      if (width > 0 && (left < 0 || right > innerWidth)) return true;
      if (element instanceof HTMLInputElement) {
        const { font, letterSpacing } = getComputedStyle(element);
        Object.assign(canvas, { font, letterSpacing });
        return canvas.measureText(element.value || element.placeholder).width > element.clientWidth;
      }
      return element.childElementCount === 0 && element.scrollWidth > element.clientWidth + 1 && element.clientWidth > 0;
    };
    return [...screen.querySelectorAll('*')].filter(isCut).map(element => element.outerHTML.slice(0, 200));
  });

for (const language of ['sv-SE', 'en-SE', 'fr-FR', 'es-US']) {
  test(`every control fits on a small phone in ${language}`, async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await openControls(page, `/?LOCALE=${language}`);
    expect(await cutOff(page)).toEqual([]);
  });
}

test('the controls pass the checks for accessibility', async ({ page }) => {
  await openControls(page);
  expect(await barriers(page)).toEqual([]);
});

for (const [outcome, name] of [
  ['succeeds', 'slowButton'],
  ['fails', 'failingButton'],
] as const) {
  test(`a button whose action ${outcome} after a second spins after a moment, ignores a second press and works again`, async ({ page }) => {
    await openControls(page);
    const button = page.getByTestId(name);
    const spinner = button.getByTestId('loadingIndicator');
    await button.scrollIntoViewIfNeeded();
    await page.clock.install();
    await page.clock.pauseAt(Date.now() + 60_000);

    for (const _time of ['first', 'again']) {
      await button.click();
      await page.clock.runFor(190);
      await expect(spinner).toBeHidden();
      await page.clock.runFor(20);
      await expect(spinner).toBeVisible();
      await page.clock.runFor(300);
      await button.click(); // ignored: it would start another second
      await page.clock.runFor(500);
      await expect(spinner).toBeHidden();
    }
  });
}

test('the way into the app passes the checks for accessibility', async ({ page, openAs }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  expect(await barriers(page)).toEqual([]);

  await page.getByRole('button', { name: 'Logga in' }).click();
  await expect(page.getByTestId('doLogin')).toBeVisible();
  expect(await barriers(page)).toEqual([]);

  await openAs('today');
  await expect(page.getByText('Hej, Astrid')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
});
