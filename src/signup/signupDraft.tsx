import { useState, type ReactNode } from 'react';

import { namedContext, useRequiredContext } from '@/core/root/contexts';
import { useKeptEntries } from '@/core/useKeptEntries';
import { useWhileOpen } from '@/core/useWhileOpen';

import type { ContactInformation } from './signupFields';

/** What the steps share. It is kept in memory only, not in the routes: these end up in reports, and it holds the password. */
interface SignupDraft {
  contactInformation: ContactInformation;
  setContactInformation(values: ContactInformation): void;
  /** The address of an account that the patient has begun to create, perhaps in an earlier sign-up that was closed. */
  begunAddress: string | null;
  setBegunAddress(email: string | null): void;
  /** Stays true when the patient goes back while the entries are being sent. */
  isSending: boolean;
  setIsSending(isSending: boolean): void;
  /** Waits for work that may go on when its step closes, but not when the whole sign-up does. */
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
