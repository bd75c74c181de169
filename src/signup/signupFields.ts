import type { AppConfig } from '@/core/config/appConfig';
import type { User } from '@/core/user/user';
import { withoutSeparators } from '@/design-system/validators/phoneNumber';

/** What sign-up can ask for, by the names that the server knows. */
export type SignupField = 'first_name' | 'last_name' | 'preferred_name' | 'email' | 'password' | 'phone_number' | 'zip_code';

/** What the patient has entered; a field that was left empty holds an empty text. */
export type ContactInformation = Partial<Record<SignupField, string>>;

const emailFields: readonly SignupField[] = ['first_name', 'last_name', 'preferred_name', 'email', 'password', 'phone_number'];

export function getSignupFields({ auth, market }: AppConfig): readonly SignupField[] {
  if (auth.method === 'bankid') return ['email', 'phone_number'];
  return market === 'UK' || market === 'US' ? [...emailFields, 'zip_code'] : emailFields;
}

/** Patients who signed in with BankID have a name already, and choose how to be called. */
export const getNextRoute = ({ auth }: AppConfig) => (auth.method === 'bankid' ? 'PreferredNameList' : 'TermsAndConditions');

/** The fields and texts that a form opens with. An account that exists already has its password, and a record to start from. */
export function openingForm(appConfig: AppConfig, user: User | null): { fields: readonly SignupField[]; texts: ContactInformation } {
  const fields = getSignupFields(appConfig);
  if (!user) return { fields, texts: {} };
  return {
    fields: fields.filter(field => field !== 'password'),
    texts: {
      first_name: user.first_name,
      last_name: user.last_name,
      preferred_name: user.preferred_name ?? '',
      email: user.email ?? '',
      phone_number: withoutSeparators(user.patient_profile.phone_number ?? ''),
    },
  };
}
