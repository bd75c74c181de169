import { act, fireEvent, screen } from '@testing-library/react';

import { go } from '@/core/navigation/go';
import { timeout } from '@/core/timeout';

import { openFirstScreen, rememberSignIn } from '../../test/openApp';
import { playServer } from '../../test/playServer';

test('questions opened by themselves are fetched, and who goes back right after a press is not pulled on', async () => {
  await rememberSignIn(playServer(), 'new');
  await openFirstScreen(navigation => go(navigation, 'Onboarding', { screen: 'HealthQuestions' }));

  fireEvent.click(await screen.findByRole('radio', { name: 'Höft' }));
  fireEvent.click(await screen.findByRole('radio', { name: 'Vänster höft' }));
  fireEvent.click(screen.getByRole('button', { name: 'Tillbaka' }));
  await act(() => timeout(600));
  expect(screen.getByRole('heading', { name: 'Vad vill du ha hjälp med?' })).toBeTruthy();

  fireEvent.click(screen.getByRole('radio', { name: 'Knä' }));
  await screen.findByRole('heading', { name: 'Vilket knä gör mest ont?' });
});
