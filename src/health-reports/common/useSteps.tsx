import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useHardwareBack } from '@/core/device/useHardwareBack';
import { go, push } from '@/core/navigation/go';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { useKeptState } from '@/core/useKeptState';
import { ConfirmationDialog } from '@/design-system/guided/ConfirmationDialog';

const start = { step: 1, visit: 1, furthest: 0 };

/** The steps of a report. Closing it deletes the answers, so the patient is asked first. */
export function useSteps(count: number, activityId: number, forgetAnswers: () => void) {
  const navigation = useNavigation();
  const [{ step, visit, furthest }, setPlace, forgetPlace] = useKeptState(`steps of report ${activityId}`, start);
  const [validationVisible, setValidationVisible] = useState(false);
  const isWarned = useRef(false);

  // Missing answers are marked once the warning has closed, however it was closed.
  useFocusEffect(
    useCallback(() => {
      if (isWarned.current) setValidationVisible(true);
      isWarned.current = false;
    }, []),
  );

  function forget() {
    forgetAnswers();
    forgetPlace();
  }

  function warn() {
    isWarned.current = true;
    push(navigation, 'Error', {
      translateHeader: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NOT_DONE.WARNING_HEADER',
      translateMessage: 'TRANSLATION.FOLLOWUP_HEALTH_PAGE.NOT_DONE.WARNING_BODY',
    });
  }

  /** Whether the report has moved on. */
  function forward(valid: boolean) {
    if (!valid) warn();
    if (!valid || step >= count) return false;
    setValidationVisible(false);
    setPlace({ step: step + 1, visit: visit + 1, furthest: Math.max(furthest, step) });
    return true;
  }

  const askToLeave = (leave: () => void, dialog?: { shouldPopOnConfirm: boolean }) =>
    push(navigation, 'GenericDialog', {
      analyticsScreenName: AnalyticScreens.FOLLOWUP_HEALTH_PAGE.WARNING_MODAL,
      component: () => (
        <ConfirmationDialog
          translateHeader="TRANSLATION.FOLLOWUP_HEALTH_PAGE.WARNING.TITLE"
          translateMessage="TRANSLATION.FOLLOWUP_HEALTH_PAGE.WARNING.BODY"
          onConfirm={() => {
            forget();
            leave();
          }}
          {...dialog}
        />
      ),
    });

  function back() {
    if (step > 1) setPlace({ step: step - 1, visit: visit + 1, furthest });
    else askToLeave(() => navigation.goBack(), { shouldPopOnConfirm: true }); // to the introduction, below the dialog
    return true;
  }
  useHardwareBack(back);

  return {
    step,
    visit,
    wasLeft: furthest >= step,
    validationVisible,
    forward,
    back,
    forget,
    close: () => askToLeave(() => go(navigation, 'Home')),
  };
}
