import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useDisabledAndroidBackButton } from '@/core/device/useDisabledAndroidBackButton';
import { patientOnboardingSetNHS } from '@/core/onboarding/requests';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useKeptState } from '@/core/useKeptState';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { ValidatedTextInput } from '@/design-system/inputs/ValidatedTextInput';
import { withoutSeparators } from '@/design-system/validators/phoneNumber';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';
import { BodyBold } from '@/design-system/typography/BodyBold';

import { toWelcome, type OnboardingNavigation } from './onboardingStack';
import { FormPage } from './parts/FormPage';

/** It is printed in groups, as in 943 476 5919. */
const isNhsNumber = (number: string) => /^\d{10}$/.test(withoutSeparators(number));

const numberRules = [
  {
    function(value: unknown) {
      if (typeof value !== 'string' || !isNhsNumber(value)) throw 'NHSNumber.error';
    },
    label: 'TRANSLATION.ONBOARDING.INVITATION_CODE.NHS_NUMBER_ERROR',
  } as const,
];
const practiceRules = [
  { function: RequiredValidator.validate, label: 'TRANSLATION.ONBOARDING.INVITATION_CODE.GP_PRACTICES_DETAILS_ERROR' } as const,
];

const nothing = { number: '', practice: '' };

/** Asks patients of the National Health Service for their number and their doctor, who gets a summary in the end. */
export default function NHSScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { api, escalateError } = useApi();
  const { market, locale } = useAppConfig();
  const [entries, setEntries, forget] = useKeptState('NHS details', nothing);
  const { whileSending, isSending } = useStaysWhileSending();
  useDisabledAndroidBackButton();

  const enter = (entry: Partial<typeof nothing>) => setEntries({ ...entries, ...entry });

  async function send() {
    try {
      await whileSending(() => patientOnboardingSetNHS(api, market, locale, withoutSeparators(entries.number), entries.practice));
      forget();
      navigation.reset(toWelcome);
    } catch (error) {
      escalateError(error);
    }
  }

  return (
    <FormPage testID="nhsScreen">
      <BodyBold translate="TRANSLATION.ONBOARDING.INVITATION_CODE.DESCRIPTION" />
      <ValidatedTextInput
        validators={numberRules}
        heldText={entries.number}
        showValidation={false}
        onChangeText={number => enter({ number })}
        translatePlaceholder="TRANSLATION.ONBOARDING.INVITATION_CODE.NHS_NUMBER"
        keyboardType="number-pad"
        autoFocus
        editable={!isSending}
        testID="nhsInput"
      />
      <ValidatedTextInput
        validators={practiceRules}
        heldText={entries.practice}
        showValidation={false}
        onChangeText={practice => enter({ practice })}
        translatePlaceholder="TRANSLATION.ONBOARDING.INVITATION_CODE.GP_PRACTICES_DETAILS"
        multiline
        textAlignVertical="top"
        inputStyle={styles.practice}
        editable={!isSending}
        testID="gpPracticesDetailsInput"
      />
      <CTAButton
        translationKey="TRANSLATION.ONBOARDING.INVITATION_CODE.NEXT"
        icon="arrow"
        disabled={!isNhsNumber(entries.number) || entries.practice === ''}
        onPress={send}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ practice: { minHeight: 80 } });
