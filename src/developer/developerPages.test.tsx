import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { AsyncError } from '@/core/errors';
import { go, type Navigation } from '@/core/navigation/go';
import { getStorageValue } from '@/core/storage/storage';

import { openFirstScreen } from '../../test/openApp';
import { playServer } from '../../test/playServer';
import { CrashReportTest, intentionallyGenerateError } from './stack/intentionallyGenerateError';

vi.stubGlobal('platformSettings', { DEBUG_INFO: 'true' });

test('a flag set here wins over the service’s value, text that is no JSON stores nothing, and an emptied field gives the flag back', async () => {
  playServer();
  let navigation!: Navigation;
  await openFirstScreen(container => (navigation = container));
  await screen.findByRole('button', { name: 'Debug' });
  act(() => go(navigation, 'Debug', { screen: 'FeatureFlags' }));
  const field = await screen.findByLabelText('store_enabled');
  const enter = (value: string) => {
    fireEvent.change(field, { target: { value } });
    fireEvent.blur(field);
  };
  const stored = async () => JSON.stringify(await getStorageValue('feature_flags'));

  enter('{"SE":false}');
  await waitFor(async () => expect(await stored()).toBe('{"store_enabled":{"SE":false}}'));
  enter('{"SE":');
  await screen.findByRole('alert');
  expect(await stored()).toBe('{"store_enabled":{"SE":false}}');
  enter('');
  await waitFor(async () => expect(await stored()).toBe('{}'));
});

test('each number provokes its failure, and other texts none', async () => {
  const fatalError = vi.fn();
  const escalateError = vi.fn();
  const api = vi.fn(() => Promise.reject(new AsyncError('Test', 'refused', undefined, false)));
  const generate = (variant: string) => intentionallyGenerateError({ variant, fatalError, escalateError, api });

  expect(['', ' 904', '0904', '900', '917', 'toString'].map(generate)).not.toContain(true);
  expect(() => generate('903')).toThrow(CrashReportTest);
  expect(['905', '912', '916'].map(generate)).toEqual([true, true, true]);
  await vi.waitFor(() => expect(fatalError).toHaveBeenCalledTimes(2));
  expect(fatalError).toHaveBeenCalledWith('info', 'string 912');
  expect(fatalError).toHaveBeenCalledWith('catch', expect.any(CrashReportTest));
  expect(escalateError).toHaveBeenCalledWith(expect.any(AsyncError), null);
});
