import { useContext, type ComponentProps } from 'react';

import { getAppZipCodeFormat } from '@/core/config/marketRules';
import { useAppConfig, UserContext } from '@/core/root/contexts';
import { EmailInput } from '@/design-system/inputs/EmailInput';
import { NameInput } from '@/design-system/inputs/NameInput';
import { PasswordInput } from '@/design-system/inputs/PasswordInput';
import { PhoneNumberInput } from '@/design-system/inputs/PhoneNumberInput';
import { ZipCodeInput } from '@/design-system/inputs/ZipCodeInput';
import { RequiredBlankValidator } from '@/design-system/validators/RequiredBlankValidator';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';

import type { SignupField } from '../signupFields';
import type { SignupForm } from '../useSignupForm';

interface SignupFieldsProps {
  form: SignupForm;
  /** The fields that the keyboard's return key leads through. */
  keyboardOrder?: readonly SignupField[];
  showValidation: boolean;
  /** False while the entries are on their way: a correction would be lost. */
  editable: boolean;
  onEnter?: (field: SignupField) => void;
  onFocus?: (field: SignupField) => void;
  onBlur?: () => void;
  /** The return key of the last field. */
  onSubmit?: () => void;
}

const required = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' } as const];
const requiredName = [{ function: RequiredBlankValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.REQUIRED' } as const];

export function SignupFields({
  form,
  keyboardOrder = form.fields,
  showValidation,
  editable,
  onEnter,
  onFocus,
  onBlur,
  onSubmit,
}: SignupFieldsProps) {
  const { fields, texts, tracker, enter, validate } = form;
  const { ScrollTargetView } = tracker;

  return fields.map(field => {
    const next = keyboardOrder.includes(field) ? keyboardOrder[keyboardOrder.indexOf(field) + 1] : undefined;
    const isLast = field === keyboardOrder.at(-1);
    return (
      <ScrollTargetView key={field} id={field}>
        <SignupInput
          field={field}
          text={texts[field]}
          ref={tracker.captureInputRef(field)}
          showValidation={showValidation}
          editable={editable}
          returnKeyType={next ? 'next' : isLast && onSubmit ? 'go' : 'done'}
          onChangeText={text => {
            enter(field, text);
            onEnter?.(field);
          }}
          onValidationChange={isValid => validate(field, isValid)}
          onFocus={() => {
            void tracker.scrollTo(field);
            onFocus?.(field);
          }}
          onBlur={onBlur}
          onSubmitEditing={() => {
            if (next) void tracker.scrollTo(next, true);
            else if (isLast) onSubmit?.();
          }}
        />
      </ScrollTargetView>
    );
  });
}

type Shared = Pick<
  ComponentProps<typeof ZipCodeInput>,
  'ref' | 'showValidation' | 'editable' | 'returnKeyType' | 'onChangeText' | 'onValidationChange' | 'onFocus' | 'onBlur' | 'onSubmitEditing'
>;

function SignupInput({ field, text, ...shared }: Shared & { field: SignupField; text?: string }) {
  const appConfig = useAppConfig();
  const signedIn = useContext(UserContext) !== null;

  switch (field) {
    case 'first_name':
      return <NameInput type="first" value={text} additionalValidators={requiredName} {...shared} />;
    case 'last_name':
      return <NameInput type="last" value={text} additionalValidators={requiredName} {...shared} />;
    case 'preferred_name':
      return <NameInput type="preferred" value={text} {...shared} />;
    case 'email':
      return <EmailInput value={text} {...shared} />;
    case 'password':
      // Once the account is there, another password typed here would be lost.
      return (
        <PasswordInput
          autoComplete="new-password"
          textAlign="left"
          additionalValidators={required}
          {...shared}
          editable={shared.editable && !signedIn}
        />
      );
    case 'phone_number':
      return <PhoneNumberInput initialValue={text} {...shared} />;
    case 'zip_code':
      return (
        <ZipCodeInput
          initialValue={text}
          format={getAppZipCodeFormat(appConfig)}
          textAlign="left"
          additionalValidators={required}
          {...shared}
        />
      );
  }
}
