import type { Page } from '@playwright/test';

import { expect, press, test, type Server } from './app';
import { aboutTheKnee, answerAll, startIntake } from './intake';

test.slow(); // a whole intake comes first

interface Lists {
  activities: { id: number; type: string }[];
  todays_exercises: { id: number }[];
  health_questionnaires: { id: number }[];
}

/** The patient does all that is due that day, on another device. */
async function doTheDay(server: Server, page: Page) {
  const { id_token } = await server.signIn('new');
  const send = async (method: string, path: string, body?: object) => {
    const headers = { 'Content-Type': 'application/json', Authorization: `JWT ${id_token}` };
    const done = await fetch(`${server.url}/web/patients/109/${path}`, { method, headers, body: body && JSON.stringify(body) });
    expect([path, done.status]).toEqual([path, 200]);
    return done.json();
  };
  const now = await page.evaluate(() => new Date().toISOString());
  const lists = (await send('GET', `activities/current?locale=sv-SE&now=${now}`)) as Lists;
  for (const { id, type } of lists.activities) {
    if (type === 'text_lesson') await send('PUT', `text_lessons/${id}`);
    else await send('PUT', `activities/${id}`, { functionality: { repetitions: 12 } });
  }
  for (const { id } of lists.todays_exercises) {
    await send('PUT', `exercises/${id}`, { comment: '', exercise: { difficulty: 'medium', level: 1 } });
  }
  for (const { id } of lists.health_questionnaires) await send('PUT', `w1_health_reports/${id}`, { specific_joint_pain: 3 });
}

test('a new patient who does what is due comes to the first week, its report and the groups, and a week later to the second', async ({
  openAs,
  server,
}) => {
  const page = await openAs('new');
  await startIntake(page);
  await answerAll(page, aboutTheKnee);
  await press(page, 'Boka ett samtal');
  await page.getByRole('radio', { name: /^Ja/ }).click();
  await press(page, 'Boka ett samtal');
  await press(page, /^OK$/); // "Boka" holds these letters, too
  await expect(page.getByRole('button', { name: 'Så kan Korvana hjälpa dig' })).toBeVisible({ timeout: 15_000 });

  const noon = new Date().setHours(12, 0, 0, 0);
  await page.clock.install({ time: noon });
  const openOn = async (day: number) => {
    await page.clock.setSystemTime(noon + day * 86_400_000);
    await page.reload();
  };
  const tabNamed = (name: string) => page.getByRole('tab', { name });
  await doTheDay(server, page);
  await openOn(0);
  await expect(page.getByText('Din behandling börjar i morgon.')).toBeVisible();
  await tabNamed('Min sida').click();
  await expect(page.getByText('Dina aktiviteter visas här när behandlingen har börjat')).toBeVisible();

  await openOn(1);
  await expect(page.getByText('Dag 1 • Vecka 1')).toBeVisible();
  await expect(page.getByText('I dag har du 5 aktiviteter.')).toBeVisible();
  await page.getByRole('button', { name: 'Frågeformulär' }).click();
  await expect(page.getByRole('button', { name: 'Starta', exact: true })).toBeVisible();
  await page.goBack();
  await tabNamed('Min sida').click();
  await expect(page.getByText('0 / 21')).toBeVisible();
  await tabNamed('Grupper').click();
  await press(page, 'Gå med i en grupp');
  await press(page, 'Jag samtycker');
  await expect(page.getByText('Din grupp är snart redo')).toBeVisible();

  for (const day of [1, 2, 3, 4, 5, 6, 7]) {
    await openOn(day);
    await expect(page.getByText(`Dag ${day} • Vecka 1`)).toBeVisible();
    await doTheDay(server, page);
  }
  await openOn(8);
  await expect(page.getByText('Dag 1 • Vecka 2')).toBeVisible();
});
