import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useContext, useState } from 'react';
import { StyleSheet } from 'react-native';

import { UserContext } from '@/core/root/contexts';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

import { SignupPage } from './parts/SignupPage';
import { useSignupDraft } from './signupDraft';
import type { DefaultSignupStack } from './signupStacks';

/** The patient's first names, and a last option for any other name. */
const optionsFrom = (firstName: string) => [...firstName.split(' ').filter(Boolean), 'Annat'];

/** Asks which of their first names a patient goes by. BankID tells them all. */
export function PreferredNameListScreen({ navigation }: NativeStackScreenProps<DefaultSignupStack, 'PreferredNameList'>) {
  const user = useContext(UserContext);
  const { contactInformation, setContactInformation, isSending } = useSignupDraft();
  const [isChosen, setIsChosen] = useState(false);
  useFocusEffect(useCallback(() => setIsChosen(false), []));

  const options = user ? optionsFrom(user.first_name) : [];

  function choose(name: string, isOther: boolean) {
    setIsChosen(true);
    if (isOther) {
      navigation.navigate('PreferredName');
    } else {
      setContactInformation({ ...contactInformation, preferred_name: name });
      navigation.navigate('TermsAndConditionsBankId');
    }
  }

  return (
    <SignupPage>
      <H5 aria-level={1} translate="TRANSLATION.ACCOUNT_CREATION.PREFERRED_NAME.TITLE" style={styles.title} />
      <Body translate="TRANSLATION.ACCOUNT_CREATION.PREFERRED_NAME.TEXT" color={Colors.secondary} style={styles.text} />
      {options.map((name, index) => (
        <SelectButton
          key={`${name}-${index}`}
          multiline
          disabled={isChosen || isSending}
          onPress={() => choose(name, index === options.length - 1)}
          outerStyle={styles.option}
          style={styles.wide}
        >
          {name}
        </SelectButton>
      ))}
    </SignupPage>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  text: { textAlign: 'center', marginTop: SpacingScale.sm, marginBottom: SpacingScale.lg },
  option: { marginBottom: SpacingScale.md },
  wide: { flexGrow: 1, maxWidth: 500 },
});
