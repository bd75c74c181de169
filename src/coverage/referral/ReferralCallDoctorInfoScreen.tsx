import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useValidForm } from '@/core/validation/useValidForm';
import { SubmitButton } from '@/design-system/buttons/SubmitButton';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { CardPage } from '@/design-system/layout/CardPage';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';
import { NumberValidator } from '@/design-system/validators/NumberValidator';
import { ignoringSeparators } from '@/design-system/validators/phoneNumber';
import { RequiredBlankValidator } from '@/design-system/validators/RequiredBlankValidator';

import { ManualReferralButton } from './ManualReferralButton';
import { useKeptDoctor, type ReferralStack } from './referralContext';

const required = [{ function: RequiredBlankValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' }] as const;
const phoneRules = ignoringSeparators([
  ...required,
  { function: NumberValidator.isNumeric, label: 'TRANSLATION.INPUT_VALIDATOR.PHONE_NUMBER' },
]);

const fields = [
  { name: 'firstName', translatePlaceholder: 'TRANSLATION.REFERRAL.DOCTOR_INFO_FIRST_NAME', validators: required },
  { name: 'lastName', translatePlaceholder: 'TRANSLATION.REFERRAL.DOCTOR_INFO_LAST_NAME', validators: required },
  {
    name: 'phone',
    translatePlaceholder: 'TRANSLATION.REFERRAL.DOCTOR_INFO_PHONE',
    validators: phoneRules,
    keyboardType: 'phone-pad',
  },
] as const;

/** Asks who the doctor is. */
export function ReferralCallDoctorInfoScreen({ navigation, route }: NativeStackScreenProps<ReferralStack, '_doctor_info'>) {
  const [doctor, setDoctor] = useKeptDoctor(route.params);
  const [, isValid, updateValidation] = useValidForm();
  const [showsErrors, setShowsErrors] = useState(false);

  async function goOn() {
    setShowsErrors(true);
    if (isValid) navigation.push('_doctor_info_confirm', doctor);
  }

  return (
    <CardPage
      button={
        <>
          <SubmitButton translationKey="TRANSLATION.REFERRAL.NEXT" icon="arrow" isComplete={isValid} onPress={goOn} />
          <ManualReferralButton />
        </>
      }
    >
      <H5 role="heading" aria-level={2} translate="TRANSLATION.REFERRAL.DOCTOR_INFO_TITLE" />
      <Body translate="TRANSLATION.REFERRAL.DOCTOR_INFO_SUBTITLE" />
      {fields.map(({ name, ...field }) => (
        <StandardTextInput
          key={name}
          {...field}
          autoComplete="off"
          autoCorrect={false}
          value={doctor[name]}
          validationVisible={showsErrors}
          onValidate={valid => updateValidation({ name }, valid)}
          onChangeText={text => setDoctor({ ...doctor, [name]: text })}
          testID={name}
        />
      ))}
    </CardPage>
  );
}
