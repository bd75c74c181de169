import { fireEvent, render, screen, within } from '@testing-library/react';

import { timeout } from '@/core/timeout';
import { loadTexts } from '@/localisation/tables';

import { RequiredValidator } from '../validators/RequiredValidator';
import { PainScale } from './PainScale';
import { StandardCheckBoxGroup } from './StandardCheckBoxGroup';
import { StandardRadioGroup } from './StandardRadioGroup';
import { StandardToggleButton } from './StandardToggleButton';

beforeAll(() => loadTexts('en-US', { signedIn: false }));

const required = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' }] as const;
const knee = { value: 'knee', translatedLabel: 'Knee' };
const hip = { value: 'hip', translatedLabel: 'Hip' };
const options = [knee, hip];
const chosen = () => screen.getAllByRole('radio', { checked: true }).map(each => each.textContent);

test('a radio group asks for an answer, takes one and follows the form', () => {
  const onSelected = vi.fn();
  const onValidate = vi.fn();
  const group = (selected?: typeof knee) => (
    <StandardRadioGroup
      aria-label="Where does it hurt?"
      {...{ options, selected, onSelected, onValidate }}
      validators={required}
      validationVisible
    />
  );
  const { rerender } = render(group());
  expect(onValidate).toHaveBeenLastCalledWith(false);
  expect(screen.getByRole('alert').textContent).toBe('Please fill in this field');

  const question = screen.getByRole('radiogroup', { name: 'Where does it hurt?' });
  fireEvent.click(within(question).getByRole('radio', { name: 'Knee' }));
  expect(chosen()).toEqual(['Knee']);
  expect(onSelected).toHaveBeenCalledWith(knee);
  expect(onValidate).toHaveBeenLastCalledWith(true);
  expect(screen.queryByRole('alert')).toBeNull();

  rerender(group(hip));
  expect(chosen()).toEqual(['Hip']);
});

test('a box group reports its answers in the order in which they were ticked, and follows the form', async () => {
  const onSelected = vi.fn();
  const group = (selected: string[]) => <StandardCheckBoxGroup {...{ options, selected, onSelected }} />;
  const { rerender } = render(group([]));

  fireEvent.click(screen.getByRole('checkbox', { name: 'Hip' }));
  fireEvent.click(screen.getByRole('checkbox', { name: 'Knee' }));
  await timeout(310);
  fireEvent.click(screen.getByRole('checkbox', { name: 'Hip' }));

  expect(onSelected.mock.calls).toEqual([[['hip']], [['hip', 'knee']], [['knee']]]);

  rerender(group(['hip']));
  expect(screen.getAllByRole('checkbox', { checked: true }).map(each => each.textContent)).toEqual(['Hip']);
});

test('a switch moves only when the form hands the new value back', () => {
  const onSelectChanged = vi.fn();
  render(<StandardToggleButton translatedLabel="Reminders" onSelectChanged={onSelectChanged} />);

  fireEvent.click(screen.getByRole('switch', { name: 'Reminders' }));

  expect(onSelectChanged).toHaveBeenCalledWith(true);
  expect(screen.getByRole('switch').getAttribute('aria-checked')).toBe('false');
});

test('a pain scale asks for a level, counts 0 as one and follows the form', () => {
  const painValueSelected = vi.fn();
  const scale = (selected?: number) => (
    <PainScale aria-label="How much?" {...{ selected, painValueSelected }} validators={required} validationVisible />
  );
  const { rerender } = render(scale());
  expect(screen.getByRole('alert').textContent).toBe('Please fill in this field');

  const question = screen.getByRole('radiogroup', { name: 'How much?' });
  const tap = (level: string, clientX: number) =>
    fireEvent.click(within(question).getByRole('radio', { name: level }), { clientX, clientY: 100, detail: 1 });
  tap('1', 45);
  tap('0', 25); // mends a slip at once
  expect(painValueSelected).toHaveBeenLastCalledWith(0);
  expect(chosen()).toEqual(['0']);
  expect(screen.queryByRole('alert')).toBeNull();

  rerender(scale(7));
  expect(chosen()).toEqual(['7']);
  rerender(scale());
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
});
