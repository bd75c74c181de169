import { useState, type ReactNode } from 'react';

import { namedContext, useRequiredContext } from '@/core/root/contexts';
import { useKeptEntries } from '@/core/useKeptEntries';
import { useWhileOpen } from '@/core/useWhileOpen';

import type { ContactInformation } from './signupFields';

/** What the steps hand on to each other. It lives in memory only: routes end up in reports, and this holds the password. */
interface SignupDraft {
  contactInformation: ContactInformation;
  setContactInformation(values: ContactInformation): void;
  /** The address of the account that the patient has begun to make, also in a sign-up that was closed since. */
  begunAddress: string | null;
  setBegunAddress(email: string | null): void;
  /** The entries are being sent, also when the patient has gone back meanwhile. */
  isSending: boolean;
  setIsSending(isSending: boolean): void;
  /** Waits for work that ends with the sign-up, whichever of its steps began it. */
  whileOpen: ReturnType<typeof useWhileOpen>;
}

const SignupDraftContext = namedContext<SignupDraft | null>('SignupDraftContext', null);
export const useSignupDraft = () => useRequiredContext(SignupDraftContext);

export function SignupDraftProvider({ children }: { children: ReactNode }) {
  const [contactInformation, setContactInformation] = useState<ContactInformation>({});
  const { kept = null, keep } = useKeptEntries<string | null>('signup address');
  const [begunAddress, holdBegunAddress] = useState(kept);
  const [isSending, setIsSending] = useState(false);
  const whileOpen = useWhileOpen();

  function setBegunAddress(email: string | null) {
    holdBegunAddress(email);
    keep(email);
  }

  return (
    <SignupDraftContext
      value={{ contactInformation, setContactInformation, begunAddress, setBegunAddress, isSending, setIsSending, whileOpen }}
    >
      {children}
    </SignupDraftContext>
  );
}
