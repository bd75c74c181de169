import { fireEvent, screen, waitFor } from '@testing-library/react';

import { openApp } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';
import { plainActivity } from '../../../test/samples';

test('the pain and the comment survive a failed save, and 0 is a score', async () => {
  const server = playServer({ 'PUT weekly_health_reports/8': [500, 200] });
  const patient = await openApp(server, 'knee', 'WeeklyHealth', { activity: plainActivity('weekly_health_report') });
  const { findByRole, getByTestId, findByDisplayValue, findByTestId } = screen;

  fireEvent.click(await findByRole('radio', { name: '0' }));
  fireEvent.focus(await findByRole('textbox'));
  const comment = '  Stairs hurt 🙁\nless today  ';
  const closeButton = await findByTestId('expandedInputFieldCloseButton');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: comment } });
  fireEvent.click(closeButton);
  await findByDisplayValue(/less today/);

  await patient.press('Spara');
  await patient.press('OK');
  await waitFor(() => expect(getByTestId('save').getAttribute('aria-busy')).not.toBe('true'));
  await patient.press('Spara');

  await screen.findByText('Tack');
  const body = { general_comment: comment.trim(), specific_joint_pain: 0 };
  expect(server.received('PUT weekly_health_reports/8').map(request => request.body)).toEqual([body, body]);
});
