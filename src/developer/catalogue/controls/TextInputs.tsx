import { useState } from 'react';

import { getAppZipCodeFormat } from '@/core/config/marketRules';
import { useAppConfig } from '@/core/root/contexts';
import type { ValidatorRule } from '@/core/validation/rules';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { DateInput } from '@/design-system/inputs/DateInput';
import { DateInputDisabled } from '@/design-system/inputs/DateInputDisabled';
import { DatePickerModal } from '@/design-system/inputs/DatePickerModal';
import { EmailInput } from '@/design-system/inputs/EmailInput';
import { KVTextInput } from '@/design-system/inputs/KVTextInput';
import { NameInput } from '@/design-system/inputs/NameInput';
import { PasswordInput } from '@/design-system/inputs/PasswordInput';
import { PhoneNumberInput } from '@/design-system/inputs/PhoneNumberInput';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { ZipCodeInput } from '@/design-system/inputs/ZipCodeInput';
import { DateValidator } from '@/design-system/validators/DateValidator';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';

import { Control, Sample } from './Sample';

const required: ValidatorRule[] = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' }];
const format = 'YYYY-MM-DD';
const dateRules: ValidatorRule[] = [
  { function: DateValidator.validate, args: { format }, label: 'TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.ERRORS.DATE_INVALID' },
];
const comment = 'My left knee hurts after the second set, mostly on stairs.';

function Search() {
  const [text, setText] = useState('Squat');
  return <SearchInput translatePlaceholder="TRANSLATION.SEARCH" value={text} onChangeText={setText} />;
}

function ChosenDate() {
  const [open, setOpen] = useState(false);
  const [date, setDate] = useState('');
  return (
    <>
      <DateInputDisabled value={date} onPress={() => setOpen(true)} />
      <DatePickerModal
        visible={open}
        onClose={chosen => {
          setOpen(false);
          if (chosen) setDate(chosen);
        }}
      />
    </>
  );
}

export function TextInputs() {
  const postcode = getAppZipCodeFormat({ ...useAppConfig(), market: 'UK' });

  return (
    <>
      <Control name="BaseTextInput">
        <Sample state="idle">
          <BaseTextInput translatePlaceholder="TRANSLATION.CREATE_ACCOUNT.WRITE_NAME_PLACEHOLDER" />
        </Sample>
        <Sample state="focused">
          <BaseTextInput autoFocus translatePlaceholder="TRANSLATION.CREATE_ACCOUNT.WRITE_NAME_PLACEHOLDER" />
        </Sample>
        <Sample state="disabled">
          <BaseTextInput editable={false} value="Anna" aria-label="Name" />
        </Sample>
      </Control>

      <Control name="StandardTextInput">
        <Sample state="idle">
          <StandardTextInput translateLabel="TRANSLATION.CREATE_ACCOUNT.NAME_PLACEHOLDER" />
        </Sample>
        <Sample state="filled">
          <StandardTextInput translateLabel="TRANSLATION.CREATE_ACCOUNT.NAME_PLACEHOLDER" value="Anna" showClearButton />
        </Sample>
        <Sample state="several lines">
          <StandardTextInput aria-label="Comment" value={comment} multiline numberOfLines={3} textAlignVertical="top" />
        </Sample>
        <Sample state="invalid">
          <StandardTextInput
            translateLabel="TRANSLATION.CREATE_ACCOUNT.NAME_PLACEHOLDER"
            validators={required}
            validationVisible
            icon
            iconForErrorMessage
          />
        </Sample>
      </Control>

      <Control name="EmailInput">
        <Sample state="idle">
          <EmailInput />
        </Sample>
        <Sample state="filled">
          <EmailInput value="anna.ek@example.com" />
        </Sample>
        <Sample state="invalid">
          <EmailInput value="anna.ek@example" showValidation />
        </Sample>
      </Control>

      <Control name="NameInput">
        <Sample state="idle">
          <NameInput type="first" />
        </Sample>
        <Sample state="filled">
          <NameInput type="last" value="Ek" />
        </Sample>
        <Sample state="invalid">
          <NameInput type="preferred" additionalValidators={required} />
        </Sample>
        <Sample state="disabled">
          <NameInput type="first" value="Anna" editable={false} />
        </Sample>
      </Control>

      <Control name="PasswordInput">
        <Sample state="idle">
          <PasswordInput showValidation={false} />
        </Sample>
        <Sample state="invalid">
          <PasswordInput />
        </Sample>
      </Control>

      <Control name="PhoneNumberInput">
        <Sample state="idle">
          <PhoneNumberInput showValidation={false} />
        </Sample>
        <Sample state="filled">
          <PhoneNumberInput initialValue="+46701740605" />
        </Sample>
        <Sample state="invalid">
          <PhoneNumberInput initialValue="070-174 06 05" />
        </Sample>
        <Sample state="disabled">
          <PhoneNumberInput initialValue="+46701740605" editable={false} />
        </Sample>
      </Control>

      <Control name="ZipCodeInput">
        <Sample state="idle">
          <ZipCodeInput format={postcode} onChangeText={() => undefined} />
        </Sample>
        <Sample state="invalid">
          <ZipCodeInput format={postcode} onChangeText={() => undefined} showValidation />
        </Sample>
      </Control>

      <Control name="SearchInput">
        <Sample state="idle">
          <SearchInput translatePlaceholder="TRANSLATION.SEARCH" />
        </Sample>
        <Sample state="filled">
          <Search />
        </Sample>
      </Control>

      <Control name="KVTextInput">
        <Sample state="idle">
          <KVTextInput
            header="TRANSLATION.PROFILE.ACCOUNT.PREFERRED_NAME"
            placeholderKey="TRANSLATION.CREATE_ACCOUNT.NAME_PLACEHOLDER"
            icon="user"
          />
        </Sample>
        <Sample state="filled">
          <KVTextInput header="TRANSLATION.PROFILE.ACCOUNT.CELLPHONE" initialValue="+46701740605" icon="phone" />
        </Sample>
        <Sample state="invalid">
          <KVTextInput header="TRANSLATION.PROFILE.ACCOUNT.PREFERRED_NAME" icon="user" validators={required} showValidation />
        </Sample>
        <Sample state="disabled">
          <KVTextInput header="TRANSLATION.PROFILE.ACCOUNT.PREFERRED_NAME" initialValue="Anna" editable={false} />
        </Sample>
      </Control>

      <Control name="DateInput">
        <Sample state="idle">
          <DateInput placeholder={format} format={format} validators={dateRules} showHelpText />
        </Sample>
        <Sample state="filled">
          <DateInput placeholder={format} format={format} validators={dateRules} value="1964-08-23" />
        </Sample>
        <Sample state="invalid">
          <DateInput placeholder={format} format={format} validators={dateRules} value="1964-02-30" showValidationErrors />
        </Sample>
      </Control>

      <Control name="DateInputDisabled, DatePickerModal">
        <Sample state="idle">
          <ChosenDate />
        </Sample>
        <Sample state="filled">
          <DateInputDisabled value="1964-08-23" />
        </Sample>
        <Sample state="invalid">
          <DateInputDisabled showValidationErrors />
        </Sample>
      </Control>
    </>
  );
}
