import { Pressable } from 'react-native';

import { Body } from '@/design-system/typography/Body';

import { copyText } from './copyText';

interface CopiedLineProps {
  label: string;
  value: string | number | null | undefined;
  /** Where it is not the value; nothing is copied without either. */
  copied?: string;
}

/** A value that a press takes along, to find the patient in the service's own tools. */
export const CopiedLine = ({ label, value, copied = String(value ?? '') }: CopiedLineProps) => (
  <Pressable role="button" onPress={() => void (copied && copyText(copied))}>
    <Body>{`${label} ${value ?? ''}`}</Body>
  </Pressable>
);

export const copyHint = 'Email, PatientId, TherapistId and Zip code can be copied to clipboard by pressing on them';
