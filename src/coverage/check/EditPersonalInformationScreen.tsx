import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScrollTracker } from '@/core/device/useScrollTracker';
import { useClosing } from '@/core/navigation/useClosing';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useKeptState } from '@/core/useKeptState';
import { useStaysWhileSending } from '@/core/useStaysWhileSending';
import { useUser } from '@/core/user/useUser';
import type { ValidatorRule } from '@/core/validation/rules';
import { SubmitButton } from '@/design-system/buttons/SubmitButton';
import { Locked } from '@/design-system/forms/Locked';
import { DateInputDisabled } from '@/design-system/inputs/DateInputDisabled';
import { DatePickerModal } from '@/design-system/inputs/DatePickerModal';
import { NameInput } from '@/design-system/inputs/NameInput';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H2 } from '@/design-system/typography/H2';
import { RequiredBlankValidator } from '@/design-system/validators/RequiredBlankValidator';
import dates from '@/localisation/dates';
import { readBirthDate } from '@/localisation/writtenDates';

import type { CoverageStack } from './coverageStack';

const required: ValidatorRule[] = [{ function: RequiredBlankValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' }];

interface Entries {
  firstName?: string;
  lastName?: string;
  birthday?: string;
  wasSent?: boolean;
}

/** Corrects what the insurer knows the patient by. */
export function EditPersonalInformationScreen({ navigation }: NativeStackScreenProps<CoverageStack, 'EditPersonalInformation'>) {
  const { id, first_name, last_name, patient_profile } = useUser();
  const { api, escalateError } = useApi();
  const { updateUserProperties } = useAppActions();
  const { whileSending, isSending } = useStaysWhileSending();
  const { setScrollRef, ScrollTargetView, scrollTo } = useScrollTracker();
  // What was not touched follows the record.
  const [entries, setEntries, forget] = useKeptState<Entries>('insured person', {});
  const known = patient_profile.birthday ? dates.localizedBirthDate(patient_profile.birthday) : '';
  const { firstName = first_name, lastName = last_name, birthday = known } = entries;
  const [isPickingDate, setPickingDate] = useState(false);
  const [showValidation, setShowValidation] = useState(false);
  useClosing(() => entries.wasSent || forget()); // what could not be saved is kept for another try
  const { paddingBottom } = useScreenPadding();
  const isComplete = Boolean(firstName.trim() && lastName.trim() && birthday);
  const field = { showValidation, additionalValidators: required, returnKeyType: 'done' } as const;

  function openDatePicker() {
    setPickingDate(true);
    void scrollTo('birthday');
  }

  function closeDatePicker(date: string | null) {
    setPickingDate(false);
    if (date) setEntries(held => ({ ...held, birthday: date }));
  }

  async function save() {
    if (!isComplete) return setShowValidation(true);
    setEntries(held => ({ ...held, wasSent: true }));
    try {
      const changes = {
        first_name: firstName.trim(),
        last_name: lastName.trim(),
        patient_profile: { birthday: readBirthDate(birthday) },
      };
      await whileSending(() => updateUserProperties(api, id, changes));
      forget();
      analytics.track(AnalyticEvents.COVERAGE.PERSONAL_INFORMATION_EDITED);
      navigation.goBack();
    } catch (error) {
      escalateError(error);
    }
  }

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView ref={setScrollRef} contentContainerStyle={[styles.content, { paddingBottom }]}>
        <H2 aria-level={1} translate="TRANSLATION.COVERAGE_ACTIVITY.PERSONAL_INFORMATION.TITLE" />
        <Locked when={isSending}>
          <ScrollTargetView id="firstName">
            <NameInput
              {...field}
              type="first"
              value={firstName}
              onChangeText={text => setEntries(held => ({ ...held, firstName: text }))}
              onFocus={() => scrollTo('firstName')}
            />
          </ScrollTargetView>
          <ScrollTargetView id="lastName">
            <NameInput
              {...field}
              type="last"
              value={lastName}
              onChangeText={text => setEntries(held => ({ ...held, lastName: text }))}
              onFocus={() => scrollTo('lastName')}
            />
          </ScrollTargetView>
          <ScrollTargetView id="birthday">
            <DateInputDisabled textAlign="left" value={birthday} showValidationErrors={showValidation} onPress={openDatePicker} />
          </ScrollTargetView>
        </Locked>
        <SubmitButton translationKey="TRANSLATION.ONBOARDING.DONE" isComplete={isComplete} onPress={save} />
      </KeyboardAwareScrollView>
      {isPickingDate && <DatePickerModal visible value={birthday} onClose={closeDatePicker} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.lg, paddingHorizontal: SpacingScale.md },
});
