import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { useRootActions } from '@/core/root/actions';
import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { StatusCode } from '@/core/server/answers';
import { signIn, UnsupportedUserError } from '@/core/session/requests';
import { usePublicAuthApi } from '@/core/session/signUp';
import { reportError } from '@/core/telemetry/trace';
import { useKeptEntries } from '@/core/useKeptEntries';
import { useWhileOpen } from '@/core/useWhileOpen';
import { SubmitButton } from '@/design-system/buttons/SubmitButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { EmailInput } from '@/design-system/inputs/EmailInput';
import { PasswordInput } from '@/design-system/inputs/PasswordInput';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { openUrl } from '@/design-system/links/linking';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H3 } from '@/design-system/typography/H3';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';

import type { LoginStack } from './loginStack';
import { ResetPassWordInstructions } from './parts/ResetPassWordInstructions';

const passwordRules = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' } as const];

/** Signs in with e-mail and password. */
export default function EmailScreen({ route, navigation }: NativeStackScreenProps<LoginStack, 'Email'>) {
  const appConfig = useAppConfig();
  const publicAuthApi = usePublicAuthApi();
  const { authenticate } = useAppActions();
  const { escalateError, refreshUserAndResetNavigation } = useRootActions();
  const whileOpen = useWhileOpen();

  const passwordField = useRef<TextInput>(null);
  const { kept = '', keep } = useKeptEntries<string>('sign-in address');
  const [email, setEmail] = useState(route.params?.email ?? kept);
  const [password, setPassword] = useState('');
  const [emailValid, setEmailValid] = useState(false);
  const [passwordValid, setPasswordValid] = useState(false);
  const [tried, setTried] = useState(false);
  const [busy, setBusy] = useState(false);
  const [refusal, setRefusal] = useState<'wrong' | 'expired'>();

  const complete = emailValid && passwordValid;
  const expired = refusal === 'expired';

  async function submit() {
    setTried(true);
    if (!complete || busy || expired) return;
    setBusy(true);
    setRefusal(undefined);
    try {
      const outcome = await whileOpen(signIn(publicAuthApi, email, password));
      if (!outcome) return;
      if ('error' in outcome) {
        setRefusal(outcome.status === StatusCode.Teapot ? 'expired' : 'wrong');
      } else {
        // Not with `whileOpen`: stopped here, the patient would be signed in while the first page still shows.
        const { api, user } = await authenticate(appConfig, outcome);
        await refreshUserAndResetNavigation(api, user);
      }
    } catch (error) {
      if (error instanceof UnsupportedUserError) navigation.push('UnsupportedUser');
      else escalateError(error);
    }
    setBusy(false);
  }

  /** The page where a new password is made lies on the web. */
  function openResetPage() {
    const { auth, locale } = appConfig;
    if (auth.method !== 'email') return;
    const query = new URLSearchParams({ lang: locale, email }).toString();
    openUrl(`${auth.password_reset_url}?${query}`).catch((error: unknown) => reportError(error, 'warn'));
  }

  return (
    <SafeAreaView style={styles.page}>
      <TransparentStatusBar />
      <NavigationBar rightButton={{ icon: 'close', onPress: () => navigation.goBack() }} />
      <KeyboardAwareScrollView testID="scrollView" bounces={false} contentContainerStyle={styles.column}>
        <View testID="androidBlurFromInput" style={styles.form}>
          <H3 aria-level={1} translate="TRANSLATION.SIGN_IN.DESCRIPTION" style={styles.title} />
          <EmailInput
            testID="emailInput"
            value={email}
            showValidation={tried}
            onChangeText={text => {
              setEmail(text);
              keep(text);
              if (!expired) setRefusal(undefined);
            }}
            onValidationChange={setEmailValid}
            onSubmitEditing={() => passwordField.current?.focus()}
          />
          <VerticalSpace size={SpacingScale.sm} />
          <PasswordInput
            ref={passwordField}
            testID="passwordInput"
            translatePlaceholder="TRANSLATION.SIGN_IN.PASSWORD"
            additionalValidators={passwordRules}
            showValidation={tried}
            returnKeyType="go"
            onChangeText={text => {
              setPassword(text);
              if (!expired) setRefusal(undefined);
            }}
            onValidationChange={setPasswordValid}
            onSubmitEditing={submit}
          />
          <TextButton
            testID="ForgotPasswordButton"
            translate="TRANSLATION.SIGN_IN.FORGOT_PASSWORD"
            onPress={openResetPage}
            style={styles.forgotten}
          />
          <VerticalSpace size={SpacingScale.lg} />
          {expired && (
            <ResetPassWordInstructions
              onClose={() => setRefusal(undefined)}
              onPress={() => {
                setRefusal(undefined);
                openResetPage();
              }}
            />
          )}
          <ErrorMessage
            testID="errorMessage"
            translateMessage="TRANSLATION.SIGN_IN.LOGIN_ERROR"
            typography={TypographyType.SUBTITLE1}
            visible={refusal === 'wrong'}
          />
        </View>
        <SubmitButton
          testID="doLogin"
          translationKey="TRANSLATION.SIGN_IN.SIGN_IN"
          isComplete={complete}
          disabled={expired}
          loading={busy}
          onPress={submit}
          style={styles.foot}
        />
      </KeyboardAwareScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  column: { flexGrow: 1, ...readingColumn },
  form: { flexGrow: 1, paddingHorizontal: SpacingScale.lg },
  title: { marginBottom: SpacingScale.xl },
  forgotten: { alignSelf: 'flex-end', marginTop: SpacingScale.sm },
  foot: { paddingVertical: SpacingScale.md },
});
