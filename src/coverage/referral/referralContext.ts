import type { AppConfig } from '@/core/config/appConfig';
import { namedContext, useRequiredContext } from '@/core/root/contexts';
import { useKeptState } from '@/core/useKeptState';

/** The doctor, as the patient has typed or confirmed it. */
export interface Doctor {
  firstName: string;
  lastName: string;
  phone: string;
}

export type ReferralStack = {
  _intro: undefined;
  _doctor_verify: Doctor;
  /** Opened with a doctor, the form begins with what is known. */
  _doctor_info: Doctor | undefined;
  _doctor_info_confirm: Doctor;
  _manual: undefined;
  _support: undefined;
};

interface ReferralContextValue {
  config: NonNullable<AppConfig['referral']>;
  /** Ends the flow. */
  onDone: () => void;
  onClose: () => void;
  /** Opens the mail app, addressed to where patients send their referral. */
  onOpenEmail: () => Promise<void>;
}

export const ReferralContext = namedContext<ReferralContextValue | null>('ReferralContext', null);
export const useReferralContext = () => useRequiredContext(ReferralContext);

const nobody: Doctor = { firstName: '', lastName: '', phone: '' };

/** What the patient has typed and not yet sent. */
export const useKeptDoctor = (start: Doctor = nobody) => useKeptState('referring doctor', start);
