import { useState, type ReactNode } from 'react';

import { namedContext, useRequiredContext } from '@/core/root/contexts';

import type { ContactInformation } from './signupFields';

/** The address of an account that this sign-up has made, or may have made when the server's answer was lost. */
interface BegunAccount {
  email: string;
  isCertain: boolean;
}

/** What the steps hand on to each other. It lives in memory only: routes end up in reports, and this holds the password. */
interface SignupDraft {
  contactInformation: ContactInformation;
  setContactInformation(values: ContactInformation): void;
  begunAccount: BegunAccount | undefined;
  setBegunAccount(account: BegunAccount | undefined): void;
  /** The entries are being sent, also when the patient has gone back meanwhile. */
  isSending: boolean;
  setIsSending(isSending: boolean): void;
}

const SignupDraftContext = namedContext<SignupDraft | null>('SignupDraftContext', null);
export const useSignupDraft = () => useRequiredContext(SignupDraftContext);

export function SignupDraftProvider({ children }: { children: ReactNode }) {
  const [contactInformation, setContactInformation] = useState<ContactInformation>({});
  const [begunAccount, setBegunAccount] = useState<BegunAccount>();
  const [isSending, setIsSending] = useState(false);

  return (
    <SignupDraftContext value={{ contactInformation, setContactInformation, begunAccount, setBegunAccount, isSending, setIsSending }}>
      {children}
    </SignupDraftContext>
  );
}
