import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useRootActions } from '@/core/root/actions';
import { useAppConfig } from '@/core/root/contexts';
import { SubmitButton } from '@/design-system/buttons/SubmitButton';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H5 } from '@/design-system/typography/H5';

import { EmailInUse } from './parts/EmailInUse';
import { SignupFields } from './parts/SignupFields';
import { SignupPage } from './parts/SignupPage';
import { emailAvailable, usePublicApi, validateInvite } from './requests';
import { useSignupDraft } from './signupDraft';
import type { ContactInformation, SignupField } from './signupFields';
import { useNewAccount } from './useNewAccount';
import { useSignupForm } from './useSignupForm';

/** Time for the patient to see the page before the keyboard covers half of it. */
const FIRST_FOCUS_MS = 1000;

/** Asks for what the market needs. `onSubmit` receives it once the server has accepted the address and the invitation. */
export function CreateAccountForm({ onSubmit }: { onSubmit: (values: ContactInformation) => void }) {
  const { market } = useAppConfig();
  const publicApi = usePublicApi();
  const { escalateError } = useRootActions();
  const { isOwnAddress } = useNewAccount();
  const { isSending, whileOpen } = useSignupDraft();

  const form = useSignupForm();
  const { fields, tracker } = form;
  const [showValidation, setShowValidation] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  const [refused, setRefused] = useState<'email' | 'invite'>();
  /** Null once the patient has left a field; at first none has been visited. */
  const [focused, setFocused] = useState<SignupField | null>();
  const isUntouched = focused === undefined;
  const isComplete = form.isComplete && !refused;
  const isOnItsWay = isChecking || isSending;

  useEffect(() => {
    const [first] = fields;
    if (!isUntouched || !first) return;
    const timer = setTimeout(() => void tracker.scrollTo(first, true), FIRST_FOCUS_MS);
    return () => clearTimeout(timer);
  }, [isUntouched, fields, tracker]);

  async function check({ email = '', phone_number = '' }: ContactInformation) {
    const isInvited = market !== 'FR' || (await validateInvite(publicApi, market, email, phone_number)).valid;
    const isFree = isOwnAddress(email) || (await emailAvailable(publicApi, email));
    return { refusal: !isFree ? ('email' as const) : !isInvited ? ('invite' as const) : undefined };
  }

  async function submit() {
    const values = form.values();
    if (form.isComplete) setIsChecking(true); // an incomplete form stays editable
    try {
      const outcome = await whileOpen(check(values));
      if (!outcome) return;
      const { refusal } = outcome;
      setRefused(refusal);
      setShowValidation(!refusal && !form.isComplete);
      if (!refusal && form.isComplete) onSubmit(values);
    } catch (error) {
      escalateError(error);
    }
    if (form.isComplete) setIsChecking(false);
  }

  function enterField(field: SignupField) {
    setFocused(field);
    if (field === 'email' || (field === 'phone_number' && refused === 'invite')) setRefused(undefined);
  }

  return (
    <SignupPage ref={tracker.setScrollRef}>
      <H5 aria-level={1} translate="TRANSLATION.CREATE_ACCOUNT.TITLE" style={styles.title} />
      <SignupFields
        form={form}
        showValidation={showValidation}
        editable={!isOnItsWay}
        onFocus={enterField}
        onBlur={() => setFocused(null)}
      />
      <EmailInUse visible={refused === 'email' && focused !== 'email'} emailNow={() => form.values().email ?? ''} style={styles.message} />
      <ErrorMessage
        translateMessage="TRANSLATION.CREATE_ACCOUNT.ERROR_INVITE_INVALID"
        visible={refused === 'invite' && focused !== 'email' && focused !== 'phone_number'}
        style={styles.message}
      />
      <SubmitButton
        translationKey="TRANSLATION.CREATE_ACCOUNT.CONTINUE"
        icon="arrow"
        isComplete={isComplete}
        loading={isOnItsWay}
        onPress={submit}
      />
    </SignupPage>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: SpacingScale.lg },
  message: { marginBottom: SpacingScale.md },
});
