import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps, ReactElement } from 'react';
import type DatePicker from 'react-native-date-picker';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AppConfigContext } from '@/core/root/contexts';
import type { AppConfig } from '@/core/config/appConfig';
import { updateTranslationLocale } from '@/localisation/translate';

import { TimePickerModal } from '../guided/TimePickerModal';
import { DatePickerModal } from './DatePickerModal';

/** What the wheels of phones are given. */
const phone = vi.hoisted(() => ({ wheel: {} as ComponentProps<typeof DatePicker> }));
vi.mock('react-native-date-picker', () => ({
  default: (props: ComponentProps<typeof DatePicker>) => {
    phone.wheel = props;
    return null;
  },
}));
vi.mock('@/platform/wheels', () => import('@/platform/wheels/index.native'));

beforeEach(() => {
  vi.useFakeTimers();
  updateTranslationLocale('cimode'); // every text is its key
});
afterEach(() => vi.useRealTimers());
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

const onClose = vi.fn();
const time = <TimePickerModal visible date={new Date('2020-01-01T07:00Z')} onClose={onClose} onBack={() => {}} />;
const date = <DatePickerModal visible value="1964-08-23" dateFormat="YYYY-MM-DD" onClose={onClose} />;
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

const open = (picker: ReactElement) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <AppConfigContext value={{ locale: 'en-GB' } as AppConfig}>{picker}</AppConfigContext>
    </SafeAreaProvider>,
  );
const take = () => fireEvent.click(screen.getByRole('button', { name: /SAVE|OK/ }));

test.each([
  ['a time on a wheel that turns', time, 'spinning', '2000-01-01T07:30Z', '07:30'],
  ['a time that was just tapped', time, 'idle', '2000-01-01T08:00Z', '08:00'],
  ['a time that stands', time, 'idle', null, '07:00'],
  ['a date on a wheel that turns', date, 'spinning', '1964-08-24T00:00Z', 'August 24, 1964'],
] as const)('on Android a press takes %s as it will stand when the wheel stops', async (_what, picker, state, stoppedAt, taken) => {
  open(picker);
  phone.wheel.onStateChange?.(state);
  take();
  await wait(600);
  if (stoppedAt) act(() => phone.wheel.onDateChange?.(new Date(stoppedAt)));
  await wait(200);
  expect(onClose).toHaveBeenLastCalledWith(taken);
});

test('a patient who leaves while a press waits for the wheel chooses nothing', async () => {
  const { unmount } = open(time);
  onClose.mockClear();
  take();
  unmount();
  await wait(5000);
  expect(onClose).not.toHaveBeenCalled();
});
