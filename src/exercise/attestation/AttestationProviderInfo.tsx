import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { CardPage } from '@/design-system/layout/CardPage';
import { Colors } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';
import { NumberValidator } from '@/design-system/validators/NumberValidator';
import { ignoringSeparators, withoutSeparators } from '@/design-system/validators/phoneNumber';

import type { ProviderInfo } from './answers';
import { useAttestationContext, useTypedProvider, type AttestationStack } from './attestationContext';

const phoneRules = ignoringSeparators([{ function: NumberValidator.isNumeric, label: 'TRANSLATION.INPUT_VALIDATOR.PHONE_NUMBER' }]);

/** Who the other provider is. */
export function AttestationProviderInfo({ navigation }: NativeStackScreenProps<AttestationStack, 'ProviderInfo'>) {
  const { activity, setProviderInfo } = useAttestationContext();
  const [info, setInfo] = useTypedProvider(activity.id);
  const [phoneValid, setPhoneValid] = useState(false);
  const [showsPhoneError, setShowsPhoneError] = useState(false);
  const { firstName, lastName } = info;
  const phoneNumber = withoutSeparators(info.phoneNumber);

  const change = (changed: Partial<ProviderInfo>) => setInfo({ ...info, ...changed });

  function next() {
    setShowsPhoneError(true);
    if (!phoneValid) return;
    setProviderInfo({ firstName, lastName, phoneNumber });
    navigation.navigate('ConsentWithProvider');
  }

  return (
    <CardPage
      button={
        <StandardButton
          translate="TRANSLATION.ATTESTATION.NEXT"
          disabled={!firstName.trim() || !lastName.trim() || !phoneNumber}
          rightIcon={<Glyph name="arrowRight" size={16} color={Colors.white} />}
          onPress={next}
        />
      }
    >
      <H5 role="heading" aria-level={2} translate="TRANSLATION.ATTESTATION.PROVIDER_INFO.HEADER" />
      <Body translate="TRANSLATION.ATTESTATION.PROVIDER_INFO.BODY" />
      <StandardTextInput
        translatePlaceholder="TRANSLATION.ATTESTATION.PROVIDER_INFO.FIRST_NAME_PLACEHOLDER"
        autoComplete="off"
        autoCorrect={false}
        value={info.firstName}
        onChangeText={text => change({ firstName: text })}
      />
      <StandardTextInput
        translatePlaceholder="TRANSLATION.ATTESTATION.PROVIDER_INFO.LAST_NAME_PLACEHOLDER"
        autoComplete="off"
        autoCorrect={false}
        value={info.lastName}
        onChangeText={text => change({ lastName: text })}
      />
      <StandardTextInput
        translatePlaceholder="TRANSLATION.ATTESTATION.PROVIDER_INFO.PHONE_NUMBER_PLACEHOLDER"
        autoComplete="off"
        keyboardType="phone-pad"
        value={info.phoneNumber}
        validators={phoneRules}
        validationVisible={showsPhoneError}
        onValidate={setPhoneValid}
        onChangeText={text => {
          change({ phoneNumber: text });
          if (!text) setShowsPhoneError(false);
        }}
      />
    </CardPage>
  );
}
