import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Body } from '@/design-system/typography/Body';

import { copyText } from './copyText';

interface CopiedLineProps {
  label: string;
  value: string | number | null | undefined;
  /** What to copy, if not the value. */
  copied?: string;
}

/** A value that a press copies, to find the patient in the service's own tools. */
export const CopiedLine = ({ label, value, copied = String(value ?? '') }: CopiedLineProps) => (
  <KeyboardDismissingPressable onPress={() => void (copied && copyText(copied))}>
    <Body>{`${label} ${value ?? ''}`}</Body>
  </KeyboardDismissingPressable>
);

export const copyHint = 'Email, PatientId, TherapistId and Zip code can be copied to clipboard by pressing on them';
