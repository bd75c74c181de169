import { act, fireEvent, render, screen } from '@testing-library/react';

import { timeout } from '@/core/timeout';
import { crashReports } from '@/platform/crashReports';

import { BaseButton } from './BaseButton';
import { KeyboardDismissingPressable } from './KeyboardDismissingPressable';
import { StandardButton } from './StandardButton';
import { TextButton } from './TextButton';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const press = (name = 'Send') => fireEvent.click(screen.getByRole('button', { name }));

describe('a second press', () => {
  test.each([
    ['is dropped while the action runs', 1000, 900, 1],
    ['is dropped within 300 ms of a quick action', 50, 250, 1],
    ['counts after that', 50, 310, 2],
    ['counts once a long action has ended', 1000, 1010, 2],
  ])('%s', async (_says, runs, after, expected) => {
    const action = vi.fn(() => timeout(runs));
    render(<StandardButton onPress={action}>Send</StandardButton>);

    press();
    await wait(after);
    press();

    expect(action).toHaveBeenCalledTimes(expected);
  });

  test.each([
    ['a bare control is free as soon as its action has failed', KeyboardDismissingPressable, 2, 0],
    ['a button with its own spinner stays closed for 300 ms and reports the failure', BaseButton, 1, 1],
  ] as const)('%s', async (_says, Control, expected, reports) => {
    const capture = vi.spyOn(crashReports, 'capture');
    const failure = new Error('no answer');
    const seen = vi.fn();
    const action = vi.fn(async () => {
      await timeout(50);
      throw failure;
    });
    process.on('unhandledRejection', seen);
    render(
      <Control onPress={action} aria-label="Send">
        {null}
      </Control>,
    );

    press();
    await wait(100);
    press();

    expect(action).toHaveBeenCalledTimes(expected);
    expect(capture).toHaveBeenCalledTimes(reports);
    capture.mockRestore();
    process.off('unhandledRejection', seen);
  });
});

test('a button spins from 200 ms on until its action has ended, and hides its label meanwhile', async () => {
  render(<StandardButton onPress={() => timeout(1000)}>Send</StandardButton>);
  press();

  await wait(190);
  expect(screen.queryByTestId('loadingIndicator')).toBeNull();
  await wait(20);
  expect(screen.getByTestId('loadingIndicator')).toBeTruthy();
  expect(getComputedStyle(screen.getByText('Send')).opacity).toBe('0');
  await wait(800);
  expect(screen.queryByTestId('loadingIndicator')).toBeNull();
});

test('an inactive button still answers, a disabled one does not', () => {
  const answer = vi.fn();
  render(
    <>
      <StandardButton inactive onPress={answer}>
        Inactive
      </StandardButton>
      <StandardButton disabled onPress={answer}>
        Disabled
      </StandardButton>
    </>,
  );

  press('Disabled');
  expect(answer).not.toHaveBeenCalled();
  press('Inactive');
  expect(answer).toHaveBeenCalledOnce();
});

test.each([
  ['space', 'switch', ' '],
  ['enter', 'link', 'Enter'],
] as const)('the %s key presses a %s', (_name, role, key) => {
  const action = vi.fn();
  render(<KeyboardDismissingPressable role={role} aria-label="Reminders" onPress={action} />);

  fireEvent.keyDown(screen.getByRole(role), { key });
  fireEvent.keyUp(screen.getByRole(role), { key });

  expect(action).toHaveBeenCalledOnce();
});

test("a text button's own words win over its key", () => {
  render(
    <TextButton translate="TRANSLATION.OK" onPress={() => undefined}>
      Read more
    </TextButton>,
  );
  expect(screen.getByRole('button', { name: 'Read more' })).toBeTruthy();
});
