import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react';

import type { ExerciseActivity } from '@/core/activities/activity';

import { assignedExercise } from '../../server/data/exercises.ts';
import { openApp } from '../../test/openApp';
import { playServer } from '../../test/playServer';

vi.setConfig({ testTimeout: 40_000 });
configure({ asyncUtilTimeout: 5000 });
/** Else Today, below, opens last week's summary over everything. */
const withoutSummary = { 'GET protocol_weeks/current': 500 };

const activity = (name: string, level = 2): ExerciseActivity => ({
  id: 7,
  type: 'exercise',
  completed_on: null,
  required: true,
  start_date: null,
  exercise: assignedExercise(name, level, false, 'sv'),
});

test('a comment survives a failed save; then Done pressed twice sends it once and praises the patient', async () => {
  const server = playServer({ ...withoutSummary, 'PUT exercises/7': [503, 200] });
  const patient = await openApp(server, 'today', 'Exercise', { activity: activity('sit_to_stand'), libraryItem: false, weekNumber: 1 });

  await patient.press('Fortsätt');
  fireEvent.click(await screen.findByRole('radio', { name: 'Lätt' }));
  expect(screen.queryByRole('button', { name: 'Klar' })).toBeNull();
  fireEvent.click(screen.getByRole('radio', { name: 'Ja, jag provar!' }));
  await patient.type('Ditt meddelande', 'Knäet kändes bra');
  await patient.press('Klar');
  await patient.press('OK');

  await act(() => new Promise(resolve => setTimeout(resolve, 2100)));
  const done = screen.getByRole('button', { name: 'Klar' });
  fireEvent.click(done);
  fireEvent.click(done);

  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  const sent = server.received('PUT exercises/7');
  expect(sent).toHaveLength(2);
  expect(sent[1]?.body).toEqual({ comment: 'Knäet kändes bra', exercise: { difficulty: 'easy', level: 2 } });
});

test('nothing of the film is fetched before Play, and it plays on without its captions', async () => {
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  const server = playServer({ ...withoutSummary, 'GET /media/one_leg_stand.sv.vtt': 0 });
  const patient = await openApp(server, 'today', 'Exercise', { activity: activity('one_leg_stand'), libraryItem: true });
  const play = await screen.findByRole('button', { name: 'Spela upp videon' });
  expect(document.querySelector('video')).toBeNull();

  fireEvent.click(play);
  fireEvent.loadedMetadata(document.querySelector('video')!);

  await waitFor(() => expect(server.received('GET /media/one_leg_stand.sv.vtt')).toHaveLength(1));
  await patient.press('Visa eller dölj kontrollerna');
  await screen.findByRole('button', { name: 'Pausa' });
  expect(screen.queryByRole('button', { name: 'Fortsätt' })).toBeNull(); // from the library it is only watched
});
