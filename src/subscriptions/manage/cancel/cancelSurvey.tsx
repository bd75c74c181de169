import { useState, type ReactNode } from 'react';

import { namedContext, useRequiredContext } from '@/core/root/contexts';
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
  /** Closes the whole flow. */
  onClose(): void;
}

const CancelSurveyContext = namedContext<CancelSurvey | null>('SelfcareCancelSurveyContext', null);
export const useCancelSurvey = () => useRequiredContext(CancelSurveyContext);

/** Why the patient leaves. It stands as long as the flow is open, whichever of its screens is shown. */
export function CancelSurveyProvider({ children }: { children: ReactNode }) {
  const onClose = usePopOwnRoute();
  const [selections, onSelectionsChanged] = useState<readonly CancelOption[]>([]);
  const [otherSelected, setOtherSelected] = useState(false);
  const [typed, setTyped] = useState('');

  const survey: CancelSurvey = {
    selections,
    onSelectionsChanged,
    otherSelected,
    otherText: otherSelected ? typed : '',
    onSelectedChangedOther: () => setOtherSelected(!otherSelected),
    onChangeOtherText(text) {
      setTyped(text);
      setOtherSelected(text !== '');
    },
    onClose,
  };
  return <CancelSurveyContext value={survey}>{children}</CancelSurveyContext>;
}
