import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getAppZipCodeFormat } from '@/core/config/marketRules';
import type { ValidatorRule } from '@/core/validation/rules';
import { makeAppConfig } from '@/developer/catalogue/fixtures/configuration';
import { onOff, oneOf, text, withKnobs, type StoryModule } from '@/developer/catalogue/story';
import { showAlert } from '@/platform/alert';

import { CTAButton } from '../buttons/CTAButton';
import { KeyboardAwareScrollView } from '../layout/KeyboardAwareScrollView';
import { Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';
import { DateValidator } from '../validators/DateValidator';
import { EmailValidator } from '../validators/EmailValidator';
import { LuhnAlgorithmValidation } from '../validators/LuhnAlgorithmValidation';
import { NumberRangeValidator } from '../validators/NumberRangeValidator';
import { RequiredValidator } from '../validators/RequiredValidator';
import { DateInput } from './DateInput';
import { DateInputDisabled } from './DateInputDisabled';
import { DatePickerModal } from './DatePickerModal';
import { EmailInput } from './EmailInput';
import { EMPTY_VALID, KVTextInput, type FieldReport } from './KVTextInput';
import { NameInput } from './NameInput';
import { PasswordInput } from './PasswordInput';
import { PhoneNumberInput } from './PhoneNumberInput';
import { SearchInput } from './SearchInput';
import { ZipCodeInput } from './ZipCodeInput';

const StoryCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const nothing = () => undefined;
const sampleNumber = '+46701740605';
const formats = ['DD/MM/YYYY', 'YYYY-MM-DD', 'MM/DD/YYYY'] as const;
const fiveDigits = { maxLength: 5, regexp: /^\d{5}$/, keyboardType: 'default' } as const;
const british = getAppZipCodeFormat(makeAppConfig({ market: 'UK' }));

interface DateProps {
  format: string;
  showHelpText: boolean;
  autoFocus?: boolean;
}

function TypedDate({ format, showHelpText, autoFocus }: DateProps) {
  const [value, setValue] = useState('');
  const rules: ValidatorRule[] = [{ function: DateValidator.validate, args: { format } }];
  return (
    <DateInput
      key={format}
      autoFocus={autoFocus}
      format={format}
      placeholder={format}
      validators={rules}
      showValidationErrors
      showHelpText={showHelpText}
      value={value}
      onChange={setValue}
    />
  );
}

const someDate = '2011-11-22T14:16:37Z';
function PickedDate() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <DateInputDisabled value={someDate} showValidationErrors onPress={() => setOpen(true)} />
      <DatePickerModal
        visible={isOpen}
        value={someDate}
        minDate={new Date('2000-01-01T00:00:00Z')}
        maxDate={new Date('2030-01-01T00:00:00Z')}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

interface PhoneProps {
  editable: boolean;
  initialValue: string;
  autoFocus?: boolean;
  showValidation?: boolean;
}

function Phone({ editable, initialValue, ...rest }: PhoneProps) {
  const [value, setValue] = useState('');
  return (
    <PhoneNumberInput
      {...rest}
      editable={editable}
      initialValue={editable ? value : initialValue}
      onChangeText={setValue}
      style={styles.field}
    />
  );
}

interface AllProps extends DateProps {
  editable: boolean;
  initialValue: string;
}

const All = ({ format, showHelpText, editable, initialValue }: AllProps) => {
  const fields = {
    DateInput: <TypedDate format={format} showHelpText={showHelpText} />,
    EmailInput: <EmailInput />,
    'NameInput first name': <NameInput type="first" />,
    'NameInput last name': <NameInput type="last" />,
    PasswordInput: <PasswordInput showValidation={false} />,
    PhoneNumberInput: <Phone editable={editable} initialValue={initialValue} showValidation={false} />,
    SearchInput: <SearchInput aria-label="Search" />,
    'ZipCodeInput US (5-digits XXXXX)': <ZipCodeInput format={fiveDigits} onChangeText={nothing} />,
    'ZipCodeInput UK (AA9A 9AA, A9A 9AA, A9 9AA, A99 9AA, AA9 9AA, AA99 9AA)': <ZipCodeInput format={british} onChangeText={nothing} />,
  };
  return (
    <KeyboardAwareScrollView>
      {Object.entries(fields).map(([name, field]) => (
        <View key={name}>
          <Body>{name}</Body>
          {field}
        </View>
      ))}
    </KeyboardAwareScrollView>
  );
};

const name = 'TRANSLATION.CREATE_ACCOUNT.NAME_PLACEHOLDER';
const email = 'TRANSLATION.CREATE_ACCOUNT.EMAIL_PLACEHOLDER';
const weight = 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.WEIGHT';
const required: ValidatorRule = { function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' };

/** What the form sends, in the order in which it asks. */
const asked = {
  name: { header: name, placeholderKey: name, validators: [required] },
  email: {
    header: email,
    placeholderKey: email,
    validators: [required, { function: EmailValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.INVALID_EMAIL' }],
  },
  weight: {
    header: weight,
    placeholderKey: weight,
    validators: [
      required,
      {
        function: NumberRangeValidator.validate,
        args: { min: 30, max: 300 },
        label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.WEIGHT_RANGE',
      },
    ],
  },
  personalNumber: {
    placeholderKey: 'TRANSLATION.SIGNUP.ANOTHER_DEVICE.PLACEHOLDER',
    validators: [
      required,
      { function: LuhnAlgorithmValidation.validate, label: 'TRANSLATION.SIGNUP.ANOTHER_DEVICE.PERSONAL_NUMBER_ERROR' },
    ],
  },
} as const;

function Sheet() {
  const [reports, setReports] = useState<Record<string, FieldReport>>({});
  const [showValidation, setShowValidation] = useState(false);
  const names = Object.keys(asked);
  const report = (field: string) => reports[field] ?? EMPTY_VALID;
  const allValid = names.every(field => report(field).valid);
  const common = { showValidation, style: styles.spaced };

  function save() {
    setShowValidation(true);
    if (allValid) showAlert(`Sending ${names.map(field => `${field}: ${report(field).value}`).join(', ')} `);
  }

  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      <KVTextInput
        {...common}
        placeholderKey="TRANSLATION.ATTESTATION.PROVIDER_INFO.FIRST_NAME_PLACEHOLDER"
        initialValue="Editable, no validation"
      />
      <KVTextInput {...common} header={name} placeholderKey={name} icon="user" initialValue="Also editable, also no validation" />
      <KVTextInput {...common} placeholderKey={name} editable={false} initialValue="Not editable" />
      {Object.entries(asked).map(([field, props]) => (
        <KVTextInput
          key={field}
          {...common}
          {...props}
          icon="user"
          onUpdate={next => setReports(held => (held[field] === next ? held : { ...held, [field]: next }))}
        />
      ))}
      {showValidation && !allValid && <Body>Please fix any issues above!</Body>}
      <CTAButton translationKey="TRANSLATION.SAVE" disabled={names.some(field => !report(field).value)} onPress={save} />
    </ScrollView>
  );
}

export const inputStories: StoryModule = {
  kind: 'Inputs',
  wrappers: [StoryCard],
  stories: {
    DateInput: withKnobs({ format: oneOf('Date format', ...formats), showHelpText: onOff('Show help text') }, props => (
      <TypedDate {...props} autoFocus />
    )),
    DateInputDisabled: PickedDate,
    EmailInput: () => <EmailInput autoFocus />,
    'All inputs': withKnobs(
      {
        format: oneOf('Date format (DateInput)', ...formats),
        showHelpText: onOff('Show help text (DateInput)'),
        editable: onOff('Editable (PhoneNumberInput)', true),
        initialValue: text('Initial value (PhoneNumberInput)', sampleNumber),
      },
      All,
    ),
    'NameInput First name': () => <NameInput type="first" autoFocus />,
    'NameInput Last name': () => <NameInput type="last" autoFocus />,
    PasswordInput: () => <PasswordInput autoFocus />,
    PhoneNumberInput: withKnobs({ editable: onOff('Editable', true), initialValue: text('Initial value', sampleNumber) }, props => (
      <Phone {...props} autoFocus />
    )),
    SearchInput: () => <SearchInput autoFocus aria-label="Search" />,
    'ZipCodeInput US': () => <ZipCodeInput format={fiveDigits} onChangeText={nothing} />,
    'ZipCodeInput UK': () => <ZipCodeInput format={british} onChangeText={nothing} />,
    KVTextInput: Sheet,
  },
};

const styles = StyleSheet.create({
  card: { flex: 1, justifyContent: 'center', paddingHorizontal: SpacingScale.lg, backgroundColor: Colors.white },
  field: { marginBottom: 10 },
  sheet: { padding: SpacingScale.md, backgroundColor: dark_blue._5 },
  spaced: { marginBottom: SpacingScale.md },
});
