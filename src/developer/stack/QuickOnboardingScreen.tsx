import { useState } from 'react';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { StandardRadioGroup } from '@/design-system/choices/StandardRadioGroup';
import { LoadingView } from '@/design-system/content/LoadingView';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';
import { H3 } from '@/design-system/typography/H3';
import { Overline } from '@/design-system/typography/Overline';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { copyText } from '../parts/copyText';
import { useAttempt } from '../parts/useAttempt';
import { newDummyPatient, type DummyPatient } from '../patients/dummyPatient';
import { useQuickOnboarding } from '../patients/useQuickOnboarding';

type Choices<Value> = { label: string; options: readonly { value: Value; translatedLabel: string }[] };

const choices: { [Field in 'joint' | 'coverage' | 'selfcare' | 'stopAt']: Choices<DummyPatient[Field]> } = {
  joint: {
    label: 'Joint',
    options: [
      { value: 'hip', translatedLabel: 'Hip patient' },
      { value: 'knee', translatedLabel: 'Knee patient' },
      { value: 'lower_back', translatedLabel: 'Lower back patient' },
      { value: 'hand', translatedLabel: 'Hand patient' },
      { value: 'shoulder', translatedLabel: 'Shoulder patient' },
      { value: 'neck', translatedLabel: 'Neck patient' },
    ],
  },
  coverage: {
    label: 'Coverage options (US only)',
    options: [
      { value: 'trial', translatedLabel: 'Trial' },
      { value: 'full', translatedLabel: 'Full coverage (Alder Health CA)' },
      { value: 'partial', translatedLabel: 'Partial coverage (Birch Health CA)' },
      { value: 'medicare', translatedLabel: 'Medicare (CA)' },
      { value: 'provider-group', translatedLabel: 'Juniper Orthopedics' },
    ],
  },
  selfcare: {
    label: 'Selfcare options (SE only)',
    options: [
      { value: 'default', translatedLabel: 'Default' },
      { value: 'pre-discharged', translatedLabel: 'Pre-Discharged' },
      { value: 'discharged', translatedLabel: 'Discharged' },
    ],
  },
  stopAt: {
    label: 'Stop at',
    options: [
      { value: 'insurance-screen', translatedLabel: 'Insurance Selection (US only)' },
      { value: 'drop-in-call', translatedLabel: 'Drop In Call (SE Only)' },
      { value: 'pt-screen', translatedLabel: 'Pt Intro' },
      { value: 'full', translatedLabel: 'Full onboarding' },
    ],
  },
};

const field = { autoCapitalize: 'none', autoCorrect: false, variant: TypographyType.BODYSMALL } as const;

/** A new patient in one press, as far into the treatment as is wanted. */
export function QuickOnboardingScreen() {
  const attempt = useAttempt();
  const onOnboardDummyUser = useQuickOnboarding();
  const [patient, setPatient] = useState(newDummyPatient);
  const [loading, setLoading] = useState(false);
  const change = (changes: Partial<DummyPatient>) => setPatient({ ...patient, ...changes });

  async function onboard() {
    setLoading(true);
    await attempt(() => onOnboardDummyUser(patient));
    setLoading(false);
  }

  function choice<Field extends keyof typeof choices>(name: Field) {
    const { label, options } = choices[name] as Choices<DummyPatient[Field]>;
    return (
      <>
        <Overline role="heading">{label}</Overline>
        <StandardRadioGroup
          aria-label={label}
          options={options}
          flexRow={false}
          selected={options.find(({ value }) => value === patient[name])}
          onSelected={({ value }) => change({ [name]: value })}
        />
        <VerticalSpace />
      </>
    );
  }

  return (
    <LoadingView loading={loading}>
      <ScreenLayout>
        <H2 role="heading">Quick onboarding</H2>
        <Body>Onboard a patient with specific treatment program.</Body>
        <VerticalSpace />
        <H3 role="heading">Onboard dummy user</H3>
        <TextButton uppercase={false} onPress={() => copyText(patient.password)}>{`(Password: ${patient.password})`}</TextButton>
        <VerticalSpace size={SpacingScale.sm} />
        <BaseTextInput {...field} placeholder="email" value={patient.email} onChangeText={email => change({ email })} />
        <VerticalSpace size={SpacingScale.sm} />
        <BaseTextInput {...field} placeholder="Firstname" value={patient.firstName} onChangeText={firstName => change({ firstName })} />
        <VerticalSpace />
        {choice('joint')}
        {choice('coverage')}
        {choice('selfcare')}
        {choice('stopAt')}
        <Overline role="heading">Additional options</Overline>
        <StandardCheckBox translatedLabel="Use Ostrel payer id (SE only)" onSelectChanged={hasOstrelPayer => change({ hasOstrelPayer })} />
        <StandardCheckBox
          translatedLabel="Use CTP (Custom treatment program, SE only)"
          onSelectChanged={isInCustomTreatment => change({ isInCustomTreatment })}
        />
        <VerticalSpace />
        <StandardButton onPress={onboard}>Onboard user</StandardButton>
      </ScreenLayout>
    </LoadingView>
  );
}
