import { expect, pressAgain, test } from './app';

test("the browser's back button goes back in the app, and forward or a reload opens nothing", async ({ openAs, server }) => {
  const page = await openAs('today');
  const exercise = page.getByRole('button', { name: /^Övning ?Stå på ett ben/ });
  const toRating = page.getByRole('button', { name: 'Fortsätt' });
  const rating = page.getByRole('radio', { name: 'Lätt' });
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack(); // last week's summary
  await exercise.click();
  await toRating.click();
  await rating.click();

  await page.goBack();
  await expect(rating).toBeHidden();
  await page.goForward();
  await expect(toRating).toBeVisible();
  await page.goBack();
  await expect(exercise).toBeVisible();

  await pressAgain(exercise);
  await page.getByRole('button', { name: 'Stäng' }).click();
  await page.getByRole('tab', { name: 'Min sida' }).click();
  await page.goBack();
  await expect(exercise).toBeVisible();

  await pressAgain(exercise);
  await toRating.click();
  await expect(rating).toBeChecked(); // nothing entered is lost on the way
  await page.reload(); // deep in the app, which starts again on Today
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.goForward();
  await expect(exercise).toBeVisible();
  await page.goBack(); // over what the old page had left in the history
  await expect(exercise).toBeVisible();
  await page.goBack();
  expect(page.url()).not.toContain(server.url);
});

test('a reload while Today comes up stays in the app', async ({ openAs, server }) => {
  const page = await openAs('today');
  const summary = page.getByRole('dialog');
  await expect(summary).toBeVisible();
  await page.goBack();
  await expect(summary).toBeHidden();
  // When the old page opens the summary in the very moment of the reload, the browser notes its step on the first entry.
  await page.evaluate(() => history.replaceState({ steps: 1 }, ''));
  await page.reload();
  await expect(summary).toBeVisible();
  expect(page.url()).toContain(server.url);
});
