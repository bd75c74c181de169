import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState } from 'react';

import { AppConfigContext } from '@/core/root/contexts';
import type { AppConfig } from '@/core/config/appConfig';
import { updateTranslationLocale } from '@/localisation/translate';

import { DateInput } from './DateInput';
import { DateInputDisabled } from './DateInputDisabled';
import { DatePickerModal } from './DatePickerModal';
import { EmailInput } from './EmailInput';
import { KVTextInput, type FieldReport } from './KVTextInput';
import { NameInput } from './NameInput';
import { PasswordInput } from './PasswordInput';
import { PhoneNumberInput } from './PhoneNumberInput';
import { StandardTextInput } from './StandardTextInput';
import { ZipCodeInput } from './ZipCodeInput';
import { DateValidator } from '../validators/DateValidator';
import { RequiredValidator } from '../validators/RequiredValidator';

beforeEach(() => updateTranslationLocale('cimode')); // every text is its key
afterEach(() => vi.useRealTimers());

const field = () => screen.getByRole<HTMLInputElement>('textbox');
const type = (text: string, into: HTMLElement = field()) => fireEvent.change(into, { target: { value: text } });
const message = () => screen.queryByRole('alert')?.textContent?.replace('TRANSLATION.INPUT_VALIDATOR.', '') ?? 'none';

test('an e-mail field says what is wrong once it has been left, never while it is typed in', () => {
  const valid = vi.fn();
  render(<EmailInput onValidationChange={valid} />);
  expect(message()).toBe('none');
  expect(valid.mock.calls).toEqual([[false]]);

  fireEvent.focus(field());
  expect(message()).toBe('none');
  fireEvent.blur(field());
  expect(message()).toBe('REQUIRED');

  fireEvent.focus(field());
  type('anna@example');
  expect(message()).toBe('none');
  fireEvent.blur(field());
  expect(message()).toBe('INVALID_EMAIL');
  expect(field().getAttribute('aria-invalid')).toBe('true');
  screen.getByRole('textbox', { description: /INVALID_EMAIL/ });

  fireEvent.focus(field());
  type('anna@example.com');
  fireEvent.blur(field());
  expect(message()).toBe('none');
  expect(valid).toHaveBeenLastCalledWith(true);
});

test('an e-mail address is valid with the blank that phone keyboards add, and with invisible marks from copying', () => {
  const changed = vi.fn();
  render(<EmailInput showValidation onChangeText={changed} />);
  type('\u202aanna@example.com\u202c ');
  expect(message()).toBe('none');
  expect(changed).toHaveBeenCalledWith('anna@example.com');
});

test.each([
  [' +46 70-123', '+4670123', 'none'],
  ['(070) 123.45.67', '0701234567', 'none'],
  ['\u202d070\u00a0123\u202c', '070123', 'none'],
  ['+46 (0)70-123 45 67', '+46(0)701234567', 'PHONE_NUMBER'],
  ['+4670123', '+4670123', 'none'],
  ['46+70', '46+70', 'PHONE_NUMBER'],
  ['+', '+', 'PHONE_NUMBER'],
  ['   ', '', 'REQUIRED'],
  ['+1234567890123', '+1234567890123', 'none'],
  ['+12345678901234', '+12345678901234', 'PHONE_NUMBER'],
  ['', '', 'REQUIRED'],
])('the phone number "%s" is handed on as "%s", message: %s', (typed, reported, expected) => {
  const changed = vi.fn();
  render(<PhoneNumberInput initialValue="0" onChangeText={changed} />);
  type(typed);
  expect(changed).toHaveBeenCalledWith(reported);
  expect(message()).toBe(expected);
});

test('a stored phone number that arrives late is shown, and a locked field has neither error nor clear button', () => {
  const view = render(<PhoneNumberInput editable={false} />);
  expect(message()).toBe('none');
  view.rerender(<PhoneNumberInput initialValue="070 123" editable={false} />);
  expect(field().value).toBe('070 123');
  fireEvent.focus(field());
  expect(screen.queryByTestId('clearInput')).toBeNull();
  expect(message()).toBe('none');
});

test('a postcode is reported in capitals and with plain blanks', () => {
  const changed = vi.fn();
  render(
    <ZipCodeInput
      showValidation
      format={{ keyboardType: 'default', maxLength: 8, regexp: /^[a-z]{2}\d [0-9][A-Z]{2}$/i }}
      onChangeText={changed}
    />,
  );
  expect(message()).toBe('INVALID_ZIP_CODE');
  type('ab1\u00a02cd ');
  expect(message()).toBe('none');
  expect(changed).toHaveBeenCalledWith('AB1 2CD');
});

test('a password shows and hides itself once the field is left', () => {
  render(<PasswordInput testID="password" />);
  const password = screen.getByTestId<HTMLInputElement>('password');
  expect(message()).toContain('OUTSIDE_RANGE');

  fireEvent.focus(password);
  type('12345678', password);
  expect(screen.queryByText(/PASSWORD_SHOW/)).toBeNull();
  fireEvent.blur(password);
  expect(password.type).toBe('password');
  fireEvent.click(screen.getByText(/PASSWORD_SHOW/));
  expect(password.type).toBe('text');
  expect(screen.getByText(/PASSWORD_HIDE/)).toBeTruthy();
});

test('the clear button empties the field and tells the form', () => {
  const changed = vi.fn();
  render(<NameInput type="first" value="Anna" onChangeText={changed} />);
  expect(screen.queryByTestId('clearInput')).toBeNull();
  fireEvent.focus(field());
  fireEvent.click(screen.getByTestId('clearInput'));
  expect(field().value).toBe('');
  expect(changed).toHaveBeenCalledWith('');
});

test('a general field reports validity and shown errors, and typing redraws only itself', () => {
  const [valid, visible, drawn] = [vi.fn(), vi.fn(), vi.fn()];
  const rules = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' as const }];
  function Form() {
    drawn();
    return <StandardTextInput label="Comment" validators={rules} validationVisible onValidate={valid} onValidationVisible={visible} />;
  }
  render(<Form />);
  expect(message()).toBe('REQUIRED');
  type('Left knee', screen.getByLabelText('Comment'));
  expect(message()).toBe('none');
  expect(valid.mock.calls).toEqual([[false], [true]]);
  expect(visible.mock.calls).toEqual([[true], [false]]);
  expect(drawn).toHaveBeenCalledTimes(1);
});

test('a pasted number loses its blanks and no digit, and a full field takes no further one', async () => {
  render(<StandardTextInput maxLength={3} keyboardType="number-pad" />);
  const patient = userEvent.setup();
  await patient.click(field());
  await patient.paste('\u202a1 20\u202c ');
  expect(field().value).toBe('120');
  await patient.type(field(), '9', { initialSelectionStart: 1, initialSelectionEnd: 1 });
  expect(field().value).toBe('120');
});

test('a press into a text leaves the caret there, also where browsers put it there before the field has the focus', () => {
  render(<StandardTextInput multiline value="Hej" />);
  field().setSelectionRange(1, 1);
  field().focus();
  expect(field().selectionEnd).toBe(1);
});

test('a general field takes a value that the form has changed, but not what the form made of the text being typed', () => {
  function Form() {
    const [number, setNumber] = useState<number>();
    return (
      <>
        <StandardTextInput value={number?.toString()} onChangeText={text => setNumber(text ? parseInt(text) : undefined)} />
        <button onClick={() => setNumber(12)}>Twelve</button>
      </>
    );
  }
  render(<Form />);
  for (const text of ['0', '07', '7', '7,']) {
    type(text);
    expect(field().value).toBe(text);
  }
  fireEvent.click(screen.getByText('Twelve'));
  expect(field().value).toBe('12');
});

test('a field does not redraw for ever in a form that stores each of its reports', () => {
  const reports: FieldReport[] = [];
  function Form() {
    const [, setReport] = useState<FieldReport>();
    const store = (report: FieldReport) => {
      reports.push(report);
      setReport(report);
    };
    return <KVTextInput initialValue={null} validators={[{ function: RequiredValidator.validate }]} onUpdate={store} />;
  }
  render(<Form />);
  type('Anna');
  expect(reports[0]).toEqual({ value: null, valid: false });
  expect(reports.at(-1)).toEqual({ value: 'Anna', valid: true });
  expect(reports.length).toBeLessThan(8);
});

test('a date field writes and removes the separators and judges the date when it is left', () => {
  const changed = vi.fn();
  const rule = { function: DateValidator.validate, args: { format: 'DD/MM/YYYY' }, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' as const };
  render(<DateInput format="DD/MM/YYYY" validators={[rule]} onChange={changed} />);
  fireEvent.focus(field());
  for (const digit of '31041986') type(field().value + digit);
  expect(changed.mock.calls.flat()).toEqual(['3', '31/', '31/0', '31/04/', '31/04/1', '31/04/19', '31/04/198', '31/04/1986']);
  expect(message()).toBe('none');
  fireEvent.blur(field());
  expect(message()).toBe('REQUIRED'); // April has 30 days

  type('31/04/');
  type('31/04');
  expect(field().value).toBe('31/0');

  for (const before of ['', '31/04/1986']) {
    type(before);
    type('23081964'); // pasted
    expect(field().value).toBe('23/08/1964');
  }
});

test.each([
  ['YYYY-MM-DD', '1960-04-27', '1960-04-27'],
  ['YYYY-MM-DD', ' 1960 4 27 ', '1960-04-27'],
  ['YYYY-MM-DD', '27/04/1960', '27/04/1960'], // another order is left for the rules to refuse
  ['DD/MM/YYYY', '7.4.1960', '07/04/1960'],
])('a date for %s that is pasted, or typed with its separators, as "%s" reads %s', (format, entry, expected) => {
  render(<DateInput format={format} validators={[]} />);
  type(entry);
  expect(field().value).toBe(expected);
  type('');
  for (const sign of entry) type(field().value + sign);
  expect(field().value).toBe(expected);
});

test('a chosen date comes back as text, and leaving the picker gives null', async () => {
  vi.useFakeTimers();
  const closed = vi.fn();
  const valid = vi.fn();
  function Question() {
    const [open, setOpen] = useState(false);
    const [date, setDate] = useState('');
    return (
      <AppConfigContext value={{ locale: 'en-GB' } as AppConfig}>
        <DateInputDisabled value={date} onValidate={valid} showValidationErrors onPress={() => setOpen(true)} />
        <DatePickerModal
          visible={open}
          value="1964-08-23"
          dateFormat="YYYY-MM-DD"
          onClose={result => {
            closed(result);
            setOpen(false);
            if (result) setDate(result);
          }}
        />
      </AppConfigContext>
    );
  }
  render(<Question />);
  expect(message()).toBe('REQUIRED');

  const question = screen.getByRole('button', { name: /DATE_OF_BIRTH/ });
  fireEvent.click(question);
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(closed).toHaveBeenLastCalledWith(null);

  await vi.advanceTimersByTimeAsync(300); // the button rests after each press
  fireEvent.click(question);
  fireEvent.change(screen.getByTestId('datePicker-day'), { target: { value: '24' } });
  fireEvent.click(screen.getByTestId('genericModalButton-0'));
  expect(closed).toHaveBeenLastCalledWith('August 24, 1964');
  expect(valid).toHaveBeenLastCalledWith(true);
  expect(message()).toBe('none');
});
