import type { AppConfig } from '../../config/appConfig';
import type { User } from '../../user/user';

/** What the questions about a joint depend on. */
export interface TreatmentRepositoryArgs {
  appConfig: AppConfig;
  user: User;
  /** The chosen joint, or "other". */
  seekHelpFor: string;
  /** How many questions the progress bar counts. */
  maxQuestions: number;
  /** Whether the date of birth is picked or typed. If neither, it is known from the sign-in. */
  hasDatePicker: boolean;
  hasDateInput: boolean;
  /** The patient is in treatment already, for another joint. */
  isTreatmentSwitching: boolean;
  /** Recent pain can be treated, too. */
  isCustomTreatmentEnabled: boolean;
}
