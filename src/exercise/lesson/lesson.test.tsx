import { screen } from '@testing-library/react';

import { timeout } from '@/core/timeout';

import { openApp } from '../../../test/openApp';
import { plannedActivity } from '../../../test/plannedActivity';
import { playServer } from '../../../test/playServer';

const opened = (title: string) => screen.findByRole('heading', { name: title, level: 1 }, { timeout: 15_000 });

async function answer(patient: Awaited<ReturnType<typeof openApp>>, question: { answers: { text: string; correct: boolean }[] }) {
  const named = (correct: boolean) => new RegExp(question.answers.find(each => each.correct === correct)!.text);
  await screen.findByRole('button', { name: named(false) }, { timeout: 5000 }); // the cards fly
  await patient.press(named(false));
  await screen.findByText('Försök igen!');
  await patient.press(named(true));
}

test('a lesson is done with the last right answer, also while the week is not known', async () => {
  const server = playServer({ 'GET protocol_weeks/current': 500 });
  const activity = plannedActivity(server, 'today', 'text_lesson');
  const patient = await openApp(server, 'today', 'Lesson', { activity, libraryItem: false });

  await opened(activity.text_lesson.title);
  await patient.press('Fortsätt');
  for (const question of activity.text_lesson.questions) await answer(patient, question);

  await screen.findByText('Klart!', undefined, { timeout: 5000 });
  expect(server.received('PUT text_lessons/*').map(({ body }) => body)).toEqual([null]);
}, 60_000);

test('a lesson without questions stays open when it could not be saved, and says so', async () => {
  const server = playServer({ 'GET protocol_weeks/current': 500, 'PUT text_lessons/*': [500, 200] });
  const activity = plannedActivity(server, 'today', 'text_lesson');
  const text_lesson = { ...activity.text_lesson, questions: [] };
  const patient = await openApp(server, 'today', 'Lesson', { activity: { ...activity, text_lesson }, libraryItem: false });

  await opened(text_lesson.title);
  await patient.press('Klart');
  await patient.press('OK');
  await timeout(300); // a button takes no second press before
  await patient.press('Klart');
  await screen.findByText('Klart!', undefined, { timeout: 5000 });
  expect(server.received('PUT text_lessons/*')).toHaveLength(2);
}, 60_000);
