import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { defaultStackScreenOptions } from '@/design-system/layout/defaultStackScreenOptions';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';

import { AccountInformationScreen } from './AccountInformationScreen';
import { PreferredNameListScreen } from './PreferredNameListScreen';
import { PreferredNameScreen } from './PreferredNameScreen';
import type { DefaultSignupStack } from './signupStacks';
import { TermsAndConditionsScreen } from './TermsAndConditionsScreen';
import { TermsAndConditionsScreenBankId } from './TermsAndConditionsScreenBankId';
import { useCloseSignup } from './useCloseSignup';

const Stack = createNativeStackNavigator<DefaultSignupStack>();

/** The steps of every market but the US. Each has its heading on the page, none in the header. */
export function DefaultSignupNavigator() {
  const close = useCloseSignup();
  const header = defaultStackScreenOptions(close);

  return (
    <>
      <TransparentStatusBar />
      <Stack.Navigator screenOptions={props => ({ ...header(props), headerTitle: () => null })}>
        <Stack.Screen name="AccountInformation" component={AccountInformationScreen} />
        <Stack.Screen name="PreferredNameList" component={PreferredNameListScreen} />
        <Stack.Screen name="PreferredName" component={PreferredNameScreen} />
        <Stack.Screen name="TermsAndConditions" component={TermsAndConditionsScreen} />
        <Stack.Screen name="TermsAndConditionsBankId" component={TermsAndConditionsScreenBankId} />
      </Stack.Navigator>
    </>
  );
}
