import { useLayoutEffect } from 'react';

export interface ValidityReports {
  /** Whether the form wants errors shown. */
  validationVisible?: boolean;
  onValidate?: (valid: boolean) => void;
  /** Told whether an error is shown. */
  onValidationVisible?: (shown: boolean) => void;
}

/** Tells the form before the screen is drawn, and gives whether the error shows. */
export function useReportedValidity(valid: boolean, { validationVisible = false, onValidate, onValidationVisible }: ValidityReports) {
  const errorShown = validationVisible && !valid;
  useLayoutEffect(() => onValidate?.(valid), [valid, onValidate]);
  useLayoutEffect(() => onValidationVisible?.(errorShown), [errorShown, onValidationVisible]);
  return errorShown;
}
