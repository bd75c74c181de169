import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import picture from '@/assets/images/login/personal-number.svg';
import { useGetStorageValue, useRemoveStorageValue, useSetStorageValue } from '@/core/storage/hooks';
import type { ValidatorRule } from '@/core/validation/rules';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { blue, Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H4 } from '@/design-system/typography/H4';
import { CharacterCountValidator } from '@/design-system/validators/CharacterCountValidator';
import { LuhnAlgorithmValidation } from '@/design-system/validators/LuhnAlgorithmValidation';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';

import { PersonalNumberInput } from './parts/PersonalNumberInput';

const LENGTH = 13;
const rules: ValidatorRule[] = [
  { function: RequiredValidator.validate, label: 'TRANSLATION.SIGNUP.ANOTHER_DEVICE.MANDATORY_FIELD' },
  {
    function: CharacterCountValidator.validate,
    args: { min: LENGTH, max: LENGTH },
    label: 'TRANSLATION.SIGNUP.ANOTHER_DEVICE.PERSONAL_NUMBER_ERROR',
  },
  { function: LuhnAlgorithmValidation.validate, label: 'TRANSLATION.SIGNUP.ANOTHER_DEVICE.PERSONAL_NUMBER_ERROR' },
];

interface BankIdPersonalNumberScreenProps {
  loading: boolean;
  onLogin: (personalNumber: string) => void;
}

/** Asks for the personal number of a patient whose BankID is on another device. */
export default function BankIdPersonalNumberScreen({ loading, onLogin }: BankIdPersonalNumberScreenProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { data: remembered } = useGetStorageValue('PERSONAL_NUMBER');
  const { mutate: store } = useSetStorageValue('PERSONAL_NUMBER');
  const { mutate: forget } = useRemoveStorageValue('PERSONAL_NUMBER');

  const [value, setValue] = useState(remembered ?? '');
  const [valid, setValid] = useState(false);
  const [validationVisible, setValidationVisible] = useState(false);
  const [remember, setRemember] = useState(true);

  function logIn() {
    if (!valid) return setValidationVisible(true);
    onLogin(value);
    if (remember) store(value);
  }

  function changeRemember(checked: boolean) {
    setRemember(checked);
    if (!checked) forget();
  }

  return (
    <View style={styles.page}>
      <KeyboardAwareScrollView bounces={false} contentContainerStyle={[styles.column, { paddingBottom: bottom }]}>
        <View style={[styles.top, { height: top }]} />
        <View style={styles.header}>
          <View style={styles.background} />
          <Image source={picture} contentFit="contain" contentPosition="bottom left" style={StyleSheet.absoluteFill} aria-hidden />
        </View>
        <View style={styles.form}>
          <H4 aria-level={1} translate="TRANSLATION.SIGNUP.ANOTHER_DEVICE.LABEL" style={styles.centred} />
          <Body translate="TRANSLATION.SIGNUP.ANOTHER_DEVICE.MESSAGE" style={styles.centred} />
          <PersonalNumberInput
            testID="personalNumberInput"
            validators={rules}
            value={value}
            maxLength={LENGTH}
            validationVisible={validationVisible}
            onChangeText={text => {
              setValidationVisible(false);
              setValue(text);
            }}
            onValidatePersonalNumber={setValid}
            onBlur={() => setValidationVisible(value !== '')}
            onSubmitEditing={logIn}
            style={styles.input}
          />
          <StandardCheckBox
            selected
            appearance="small"
            label="TRANSLATION.SIGNUP.ANOTHER_DEVICE.CHECKBOX"
            onSelectChanged={changeRemember}
          />
        </View>
        <StandardButton
          translate={loading ? 'TRANSLATION.SIGNUP.LOGGING_IN' : 'TRANSLATION.SIGNUP.LOG_IN'}
          loading={loading}
          disabled={loading}
          inactive={!valid}
          onPress={logIn}
          outerStyle={styles.foot}
          style={valid && Shadows.button}
        />
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  column: { flexGrow: 1 },
  top: { backgroundColor: blue._10 },
  header: { width: '100%', maxHeight: 300, aspectRatio: 360 / 202 },
  // Continues the picture's background to the right in wide windows.
  background: { height: `${(150 / 202) * 100}%`, backgroundColor: blue._10 },
  form: {
    flexGrow: 1,
    paddingTop: SpacingScale.md,
    gap: SpacingScale.xsm,
    alignSelf: 'center',
    alignItems: 'center',
    width: '80%',
    maxWidth: 420,
  },
  centred: { textAlign: 'center' },
  input: { width: 248, marginTop: 37, marginBottom: 17 },
  foot: { marginVertical: SpacingScale.lg },
});
