import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, within } from '@testing-library/react';

import { timeout } from '@/core/timeout';
import { PatternValidator } from '@/design-system/validators/PatternValidator';
import { loadTexts } from '@/localisation/tables';

import { healthFormOptions } from './healthFormOptions';
import type { Row } from './row';
import { Section } from './Section';
import { useQuestionForm } from './useQuestionForm';

beforeAll(() => loadTexts('en-US', { signedIn: true }));

const { yesNoOptions } = healthFormOptions;
const hours = {
  function: PatternValidator.validate,
  label: 'TRANSLATION.INPUT_VALIDATOR.HOURS',
  args: { regexp: /^\d{1,2}$/ },
} as const;

const rows: Row[] = [
  {
    name: 'medication',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.UNWANTED_SIDEEFFECTS',
    input: 'radio',
    options: yesNoOptions,
    linked: {
      selectedYes: { value: 'true', selections: [{ name: 'hours', group: 'wpai' }] },
      selectedNo: { value: 'false', selections: [{ name: 'pain' }] },
    },
  },
  {
    name: 'hours',
    group: 'wpai',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.WPAI.HOURS_ACTUALLY_WORKED',
    input: 'number',
    rules: [hours],
    maxLength: 2,
    marks: 'card',
    shows: ({ answer }) => answer('medication') === 'true',
  },
  {
    name: 'pain',
    label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.SLEEP_RATE',
    input: 'scale',
    min: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.NO_PAIN',
    max: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_TEXT.UNBEARABLE',
    shows: ({ answered, answer }) => answered('hours') || answer('medication') === 'false',
  },
  { name: 'locations', label: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.PAIN_LOCATIONS', input: 'painLocations', offersNone: true, marks: 'card' },
];

function open(props: { validationVisible?: boolean; userWentBack?: boolean } = {}) {
  const onNext = vi.fn();
  const client = new QueryClient();
  let selections = {};
  function Step({ visit }: { visit: number }) {
    const [form, onUpdateForm] = useQuestionForm(1);
    selections = form.selections;
    return <Section key={visit} {...{ rows, form, onUpdateForm, onNext }} {...props} />;
  }
  const { rerender } = render(<Step visit={1} />, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  return { onNext, selections: () => selections, comeBack: () => rerender(<Step visit={2} />) };
}

/** A control takes its next press after a short while. */
const betweenPresses = () => act(() => timeout(310));
const choose = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));
const tick = (name: string) => fireEvent.click(screen.getByRole('checkbox', { name }));
const type = (text: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
const next = () => screen.queryByRole('button', { name: 'Next' });
const questions = () => screen.getAllByRole('group').length;

test('each answer reveals the next question, and all of them bring Next', () => {
  const { onNext, selections } = open();
  expect(questions()).toBe(1);
  choose('No');
  choose('7');
  expect(questions()).toBe(3);
  expect(next()).toBeNull();

  tick('Neck');
  fireEvent.click(next()!);
  expect(onNext).toHaveBeenCalledWith(true);
  expect(selections()).toEqual({ medication: 'false', pain: 7, locations: [{ location: 'neck' }] });
});

test('the chosen answer pressed again clears nothing, another one does', async () => {
  const { selections } = open();
  choose('Yes');
  type('38');
  choose('0');
  await betweenPresses();
  choose('Yes');
  expect(selections()).toEqual({ medication: 'true', wpai: { hours: 38 }, pain: 0 });

  choose('No');
  expect(selections()).toEqual({ medication: 'false', pain: 0 });
});

test('a typed number is judged by its text, says so once left, and blocks the step only while it shows', () => {
  const { selections, comeBack } = open({ userWentBack: true });
  choose('Yes');
  type('5-');
  expect(screen.queryByRole('alert')).toBeNull();
  fireEvent.blur(screen.getByRole('textbox'));
  expect(screen.getByRole('alert')).toBeTruthy();
  type('');
  expect(screen.getByRole('alert')).toBeTruthy();

  comeBack();
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('');
  type('07');
  expect(selections()).toEqual({ medication: 'true', wpai: { hours: 7 } });
});

test('a joint waits for its side before it counts', async () => {
  const { onNext, selections } = open({ validationVisible: true, userWentBack: true });
  choose('No');
  choose('1');
  expect(screen.getByRole('alert')).toBeTruthy();
  tick('Knee');
  expect(selections()).not.toHaveProperty('locations');
  fireEvent.click(next()!);
  expect(onNext).toHaveBeenLastCalledWith(false);

  const knee = screen.getByRole('group', { name: 'Knee' });
  fireEvent.click(within(knee).getByRole('checkbox', { name: 'Left' }));
  fireEvent.click(within(knee).getByRole('checkbox', { name: 'Right' }));
  expect(screen.queryByRole('alert')).toBeNull();
  expect(selections()).toMatchObject({
    locations: [
      { location: 'knee', lateral_location: 'left' },
      { location: 'knee', lateral_location: 'right' },
    ],
  });
  await betweenPresses();
  tick('Knee');
  expect(selections()).toMatchObject({ locations: [] });
});
