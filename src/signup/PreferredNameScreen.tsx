import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { Glyph } from '@/design-system/icons/Glyph';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

import { SignupPage } from './parts/SignupPage';
import { useSignupDraft } from './signupDraft';
import type { DefaultSignupStack } from './signupStacks';

/** For patients who go by none of their first names. */
export function PreferredNameScreen({ navigation }: NativeStackScreenProps<DefaultSignupStack, 'PreferredName'>) {
  const errorId = useId();
  const { contactInformation, setContactInformation, isSending } = useSignupDraft();
  const [name, setName] = useState('');
  const [isMissed, setIsMissed] = useState(false);
  const isEmpty = name.trim() === '';

  function goOn() {
    setIsMissed(isEmpty);
    if (isEmpty) return;
    setContactInformation({ ...contactInformation, preferred_name: name.trim() });
    navigation.navigate('TermsAndConditionsBankId');
  }

  return (
    <SignupPage>
      <H5 aria-level={1} translate="TRANSLATION.ACCOUNT_CREATION.PREFERRED_NAME.OTHER.TITLE" style={styles.title} />
      <BaseTextInput
        value={name}
        editable={!isSending}
        translatePlaceholder="TRANSLATION.CREATE_ACCOUNT.WRITE_NAME_PLACEHOLDER"
        autoCapitalize="words"
        autoCorrect={false}
        invalid={isMissed}
        aria-describedby={errorId}
        onChangeText={text => {
          setName(text);
          setIsMissed(false);
        }}
        onSubmitEditing={goOn}
      />
      <Body translate="TRANSLATION.ACCOUNT_CREATION.PREFERRED_NAME.OTHER.NOTE" color={Colors.secondary} style={styles.note} />
      <ErrorMessage id={errorId} visible={isMissed} translateMessage="TRANSLATION.INPUT_VALIDATOR.PREFERRED_NAME" style={styles.error} />
      <StandardButton
        translate="TRANSLATION.CREATE_ACCOUNT.CONTINUE"
        rightIcon={<Glyph name="arrowRight" size={16} color={isEmpty ? Colors.secondary : Colors.white} />}
        inactive={isEmpty}
        onPress={goOn}
        style={!isEmpty && Shadows.button}
      />
    </SignupPage>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: SpacingScale.lg },
  note: { marginVertical: SpacingScale.md },
  error: { alignSelf: 'center', marginBottom: SpacingScale.md },
});
