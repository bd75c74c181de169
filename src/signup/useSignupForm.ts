import { useContext, useRef, useState } from 'react';

import { useScrollTracker } from '@/core/device/useScrollTracker';
import { useAppConfig, UserContext } from '@/core/root/contexts';
import { useKeptEntries } from '@/core/useKeptEntries';
import { useValidForm } from '@/core/validation/useValidForm';

import { openingForm, type ContactInformation, type SignupField } from './signupFields';

/** The entries of a sign-up form. Typing redraws only the field itself; the form is redrawn when `isComplete` changes. */
export function useSignupForm() {
  const appConfig = useAppConfig();
  const user = useContext(UserContext);
  const { kept = {}, keep } = useKeptEntries<ContactInformation>('signup');
  const [{ fields, texts }] = useState(() => {
    const opening = openingForm(appConfig, user);
    return user ? opening : { ...opening, texts: kept };
  });
  const entered = useRef<ContactInformation>(texts);
  const [, isComplete, updateValidation] = useValidForm();

  return {
    fields,
    texts,
    isComplete,
    tracker: useScrollTracker(),
    enter: (field: SignupField, text: string) => {
      entered.current = { ...entered.current, [field]: text };
      keep({ ...entered.current, password: '' });
    },
    validate: (field: SignupField, isValid: boolean) => updateValidation({ name: field }, isValid),
    /** The entries of all fields, without the blanks around them. Only a password keeps these. */
    values: (): ContactInformation =>
      Object.fromEntries(
        fields.map(field => {
          const text = entered.current[field] ?? '';
          return [field, field === 'password' ? text : text.trim()];
        }),
      ),
  };
}
export type SignupForm = ReturnType<typeof useSignupForm>;
