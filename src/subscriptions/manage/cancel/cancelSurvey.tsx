import type { ReactNode } from 'react';

import { namedContext, useRequiredContext } from '@/core/root/contexts';
import { useKeptState } from '@/core/useKeptState';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';

/** The screens within "SelfcareCancelSurvey". */
export type CancelStack = {
  SelfcareCancelSurveyIntro: undefined;
  SelfcareCancelOffer: undefined;
  SelfcareCancelOfferConfirm: undefined;
  SelfcareCancelSurveySend: undefined;
  SelfcareCancelSurveyConfirm: undefined;
};

export const cancelOptions = [
  'TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_SEND_OPTION_NO_NEED',
  'TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_SEND_OPTION_EXPENSIVE',
  'TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_SEND_OPTION_TECHNICAL',
  'TRANSLATION.PROFILE.SELFCARE.CANCEL_SUBSCRIPTION_SEND_OPTION_ANOTHER_PROVIDER',
] as const;
export type CancelOption = (typeof cancelOptions)[number];

interface CancelSurvey {
  selections: readonly CancelOption[];
  onSelectionsChanged(selections: readonly CancelOption[]): void;
  otherSelected: boolean;
  /** Empty while "other" is not ticked; ticked again, it brings the text back. */
  otherText: string;
  onSelectedChangedOther(): void;
  /** Typing ticks "other", and an emptied field unticks it. */
  onChangeOtherText(text: string): void;
  /** Clears the answers, once the plan has ended or the patient has changed their mind. */
  forget(): void;
  /** Closes the whole flow. */
  onClose(): void;
}

const CancelSurveyContext = namedContext<CancelSurvey | null>('SelfcareCancelSurveyContext', null);
export const useCancelSurvey = () => useRequiredContext(CancelSurveyContext);

interface Reasons extends Pick<CancelSurvey, 'selections' | 'otherSelected'> {
  typed: string;
}
const none: Reasons = { selections: [], otherSelected: false, typed: '' };

/** Keeps the reasons for cancelling until they are sent, also when the patient goes back or closes the flow. */
export function CancelSurveyProvider({ children }: { children: ReactNode }) {
  const onClose = usePopOwnRoute();
  const [reasons, setReasons, forget] = useKeptState('reasons to cancel', none);
  const { selections, otherSelected, typed } = reasons;

  const survey: CancelSurvey = {
    selections,
    onSelectionsChanged: chosen => setReasons({ ...reasons, selections: chosen }),
    otherSelected,
    otherText: otherSelected ? typed : '',
    onSelectedChangedOther: () => setReasons({ ...reasons, otherSelected: !otherSelected }),
    onChangeOtherText: text => setReasons({ ...reasons, typed: text, otherSelected: text !== '' }),
    forget,
    onClose,
  };
  return <CancelSurveyContext value={survey}>{children}</CancelSurveyContext>;
}
