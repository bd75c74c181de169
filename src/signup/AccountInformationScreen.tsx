import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useContext } from 'react';

import { useAppConfig, UserContext } from '@/core/root/contexts';
import analytics from '@/core/telemetry/analytics';

import { CreateAccountForm } from './CreateAccountForm';
import { useSignupDraft } from './signupDraft';
import { getNextRoute, type ContactInformation } from './signupFields';
import type { DefaultSignupStack } from './signupStacks';
import { useSignupStarted } from './useSignupStarted';

/** The first step: who the patient is and how to reach them. */
export function AccountInformationScreen({ navigation }: NativeStackScreenProps<DefaultSignupStack, 'AccountInformation'>) {
  const appConfig = useAppConfig();
  const user = useContext(UserContext);
  const { setContactInformation } = useSignupDraft();
  useSignupStarted();

  function goOn(values: ContactInformation) {
    if (user) analytics.identify(String(user.id), { email: values.email, phoneNumber: values.phone_number, userState: user.state });
    setContactInformation(values);
    navigation.navigate(getNextRoute(appConfig));
  }

  return <CreateAccountForm onSubmit={goOn} />;
}
