import { LinkedText } from '@/design-system/content/LinkedText';
import { blue, Colors } from '@/design-system/tokens/colors';

import type { ShownMessage } from '../daySections';
import { MessageHeader } from './MessageHeader';

/** What the patient or the physiotherapist wrote. */
export function BasicMessage({ message }: { message: ShownMessage }) {
  const outbound = message.direction === 'from_patient';
  return (
    <>
      {message.isFirstInGroup && <MessageHeader from={message.from} />}
      <LinkedText
        text={message.body ?? ''}
        color={outbound ? Colors.white : undefined}
        linkColor={outbound ? blue._20 : Colors.strongBlue}
      />
    </>
  );
}
