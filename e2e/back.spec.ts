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
  await page.reload();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.goBack();
  expect(page.url()).not.toContain(server.url);
});
