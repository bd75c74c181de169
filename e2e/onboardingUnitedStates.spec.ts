import { expect, test, type Server } from './app';
import { answerAll, startIntake } from './intake';

test.use({ market: 'US' });
test.slow(); // a whole intake comes first

/** As the patient does on the care-group page, which comes before the welcome. */
async function chooseClinic({ url, password }: Server) {
  const headers = { 'Content-Type': 'application/json' };
  const signIn = { method: 'POST', headers, body: JSON.stringify({ username: 'us-clinic@example.com', password }) };
  const { result } = (await (await fetch(`${url}/auth/sign_in`, signIn)).json()) as { result: { id_token: string } };
  const chosen = await fetch(`${url}/web/patients/140/us_provider_group_clinic`, {
    method: 'PUT',
    headers: { ...headers, Authorization: `JWT ${result.id_token}` },
    body: JSON.stringify({ us_provider_group_id: 1 }),
  });
  expect(chosen.status).toBe(200);
}

test('the question whether to log out stays open when the matching ends below it', async ({ openAs, server }) => {
  await chooseClinic(server);
  const page = await openAs('us-clinic');
  await page.getByRole('radio', { name: 'Both' }).click();
  await startIntake(page);
  await answerAll(page, [
    ['What do you want help with?', 'Knee'],
    ['Which knee hurts the most?', 'Left knee'],
    ['diagnosed with osteoarthritis', 'Yes'],
    ['when you move or put weight on it', 'Yes'],
    ['stiff in the morning', 'No'],
    ['a job with a lot of standing', 'No'],
    ['needed medical care', 'No'],
    ['how much pain have you had', 4],
    ['What is your sex?', 'Female'],
  ]);
  await expect(page.getByRole('heading', { name: 'How tall are you?' })).toBeVisible();
  await page.getByTestId('feetInput').fill('5');
  await page.getByTestId('inchesInput').fill('6');
  await page.getByRole('button', { name: 'Next' }).click();
  await answerAll(page, [['How much do you weigh?', '150']]);
  await page.getByRole('button', { name: 'Date of birth' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'Next' }).click();

  await expect(page.getByRole('heading', { name: 'Finding the right physical therapist for you' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  const question = page.getByRole('dialog', { name: 'Do you want to sign out?' });
  await expect(page.getByTestId('physioIntro')).toBeAttached({ timeout: 12_000 });
  await expect(question).toBeVisible();
  await question.getByRole('button', { name: 'No, stay' }).click();
  await expect(page.getByRole('heading', { name: 'Maria Lind' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Book a call' })).toBeEnabled();
});
