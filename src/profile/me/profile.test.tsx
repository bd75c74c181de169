import { createEvent, fireEvent, screen, waitFor } from '@testing-library/react';

import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

test('a goal that has been reached is told of again after each look at My page', async () => {
  const goal = { id: 5, patient_id: 122, free_text: null, pain: 1, functionality: 22, baseline_pain: 9, baseline_functionality: 9 };
  const server = playServer({ 'GET goals': [goal] });
  const track = vi.spyOn(analytics, 'track');
  const told = () =>
    track.mock.calls.filter(([name]) => name === AnalyticEvents.MY_PAGE.GOAL_FULFILLED).map(([, properties]) => properties);
  await openApp(server, 'selfcare', 'Home', { screen: 'Profile' });

  await screen.findByRole('img', { name: 'Start 5, Smärta 1, Mål 1' });
  const reached = { pain_goal_fulfilled: 1, function_goal_fulfilled: 22, week_number: 13 };
  await waitFor(() => expect(told()).toEqual([reached]));

  fireEvent.click(screen.getByRole('tab', { name: 'I dag' }));
  await screen.findByTestId('activitiesList');
  fireEvent.click(screen.getByRole('tab', { name: 'Min sida' }));
  await waitFor(() => expect(told()).toEqual([reached, reached]));
});

test('the patient is told when the questions before a change of treatment cannot be loaded', async () => {
  const server = playServer();
  const patient = await openApp(server, 'switch', 'Home', { screen: 'Profile' });
  await screen.findByRole('button', { name: 'Byt behandling' });
  server.answer('GET treatment_switching/available_joints', 500);
  await patient.press('Byt behandling');
  await screen.findByRole('dialog', { name: 'Något gick tyvärr fel' });
});

test('who explores after a treatment finds a call that they have booked', async () => {
  const server = playServer();
  await server.request('/dev/patients/119/appointments', { method: 'POST', headers: { 'content-type': 'application/json' }, body: '{}' });
  const patient = await openApp(server, 'explore', 'Home', { screen: 'Profile' });
  (await screen.findByTestId('appointmentCard')).click();
  await patient.press('Ändra eller avboka');
});

test('a double tap on the cogwheel does not close the settings that it opens', async () => {
  await openApp(playServer(), 'selfcare', 'Home', { screen: 'Profile' });
  async function tap(button: string, timeStamp: number) {
    const element = await screen.findByTestId(button);
    const click = createEvent.click(element, { clientX: 340, clientY: 46, detail: 1 });
    fireEvent(element, Object.defineProperty(click, 'timeStamp', { value: timeStamp }));
  }
  await tap('settingsButton', 1000);
  await tap('closeSettings', 1300);
  expect(screen.getByRole('heading', { name: 'Inställningar' })).toBeTruthy();
});
