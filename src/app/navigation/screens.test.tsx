import { act, screen, waitFor } from '@testing-library/react';

import { push, type Navigation } from '@/core/navigation/go';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';

import { openFirstScreen } from '../../../test/openApp';
import { playServer } from '../../../test/playServer';

async function open() {
  let navigation!: Navigation;
  const patient = await openFirstScreen(container => (navigation = container));
  await screen.findByRole('button', { name: 'Logga in' });
  return { patient, navigation };
}
const dialog = (name: string) => screen.findByRole('dialog', { name });
const ok = { name: 'OK' };

beforeEach(() => void playServer());

test('a button of a dialog opens the next dialog, and only the first one closes', async () => {
  const { patient, navigation } = await open();
  const Second = () => <GenericDialog header="Second" buttons={[{ translateLabel: 'TRANSLATION.OK' }]} />;
  const openSecond = () => push(navigation, 'GenericDialog', { component: Second });
  const First = () => <GenericDialog header="First" buttons={[{ translateLabel: 'TRANSLATION.OK', onPress: openSecond }]} />;
  act(() => push(navigation, 'GenericDialog', { component: First }));

  await dialog('First');
  await patient.click(screen.getByRole('button', ok));
  await dialog('Second');
  expect(screen.queryByRole('dialog', { name: 'First', hidden: true })).toBeNull();
  await patient.click(screen.getByRole('button', ok));
  await waitFor(() => expect(screen.queryByRole('dialog', { hidden: true })).toBeNull());
});

test('a second failure takes the place of the first, and both callers hear when the patient closes it', async () => {
  const { patient, navigation } = await open();
  const told: string[] = [];
  act(() => push(navigation, 'Error', { header: 'First', onClose: () => told.push('first') }));
  await dialog('First');
  // The second caller tries again at once, and fails again.
  const again = () => push(navigation, 'Error', { header: 'Third', onClose: () => told.push('third') });
  act(() => push(navigation, 'Error', { header: 'Second', onClose: again }));
  await dialog('Second');
  expect(screen.getAllByRole('dialog', { hidden: true })).toHaveLength(1);
  expect(told).toEqual([]);

  await patient.click(screen.getByRole('button', ok));
  await dialog('Third');
  expect(told).toEqual(['first']);
  await patient.click(screen.getByRole('button', ok));
  expect(told).toEqual(['first', 'third']);
  expect(screen.queryByRole('dialog', { hidden: true })).toBeNull();
});

test('a new screen takes the keyboard, and going back returns it to what opened the screen, but never to a text field', async () => {
  const { patient, navigation } = await open();
  const opener = screen.getByRole('button', { name: 'Logga in' });
  opener.focus();
  await patient.keyboard('{Enter}');
  const field = await screen.findByLabelText('E-postadress');
  expect(document.activeElement).toBe(screen.getByRole('main'));

  await patient.type(field, 'ada');
  act(() => push(navigation, 'Error', { header: 'Failed' }));
  expect(document.activeElement).toBe(await dialog('Failed'));
  await patient.click(screen.getByRole('button', ok));
  await waitFor(() => expect(document.activeElement).toBe(field.parentElement));

  await patient.click(screen.getByRole('button', { name: 'Stäng' }));
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Logga in' }));
});
