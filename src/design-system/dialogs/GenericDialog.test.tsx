import { createStaticNavigation, useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';

import { loadTexts } from '@/localisation/tables';

import { StandardButton } from '../buttons/StandardButton';
import { Body } from '../typography/Body';
import { GenericDialog, type GenericDialogProps } from './GenericDialog';

beforeAll(() => loadTexts('en-US', { signedIn: false }));

const hidden = vi.fn();

function open(dialog: (navigation: NavigationProp<ParamListBase>) => GenericDialogProps) {
  function Home() {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    return <StandardButton onPress={() => navigation.navigate('Dialog')}>Open</StandardButton>;
  }
  function Dialog() {
    return <GenericDialog modalTestId="dialog" header="Leave?" onModalHide={hidden} {...dialog(useNavigation())} />;
  }
  const App = createStaticNavigation(
    createNativeStackNavigator({
      screens: {
        Home,
        Dialog: { screen: Dialog, options: { presentation: 'transparentModal' } },
        Next: () => <Body>Next page</Body>,
      },
    }),
  );
  render(<App />);
  fireEvent.click(screen.getByRole('button', { name: 'Open' }));
  return screen.findByRole('dialog', { name: 'Leave?' });
}

beforeEach(() => hidden.mockClear());
const buttons = [{ translateLabel: 'TRANSLATION.YES' }, { translateLabel: 'TRANSLATION.NO' }] as const;

test('the keyboard stays in the dialog, and escape closes it', async () => {
  const dialog = await open(() => ({ buttons }));
  expect(document.activeElement).toBe(dialog);

  screen.getByRole('button', { name: 'No' }).focus();
  fireEvent.keyDown(document.activeElement!, { key: 'Tab' });
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Yes' }));

  fireEvent.keyDown(document.activeElement!, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(hidden).toHaveBeenCalledOnce();
});

test('a button that opens a page closes the dialog and not that page', async () => {
  await open(navigation => ({ buttons: [{ translateLabel: 'TRANSLATION.YES', onPress: () => navigation.navigate('Next') }] }));

  fireEvent.click(screen.getByRole('button', { name: 'Yes' }));

  await screen.findByText('Next page');
  await waitFor(() => expect(screen.queryByTestId('dialog')).toBeNull());
});

test('a dialog that wants an answer stays until it has one', async () => {
  await open(() => ({ closeOnTouchOutside: false, buttons: [{ translateLabel: 'TRANSLATION.YES', shouldPop: false }] }));

  fireEvent.keyDown(document.activeElement!, { key: 'Escape' });
  fireEvent.click(screen.getByRole('button', { name: 'Yes' }));

  expect(screen.getByRole('dialog')).toBeTruthy();
  expect(hidden).not.toHaveBeenCalled();
});
