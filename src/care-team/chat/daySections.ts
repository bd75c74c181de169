import dates from '@/localisation/dates';

import type { ChatMessage } from './message';

export type ShownMessage = ChatMessage & {
  direction: 'from_therapist' | 'from_patient';
  /** The newest of neighbouring messages that one person wrote on one day. */
  isLastInGroup?: true;
  /** The oldest of neighbouring messages that one physiotherapist wrote on one day: it names the sender. */
  isFirstInGroup?: true;
};

export interface MessageDaySection {
  /** When the day's oldest message was written. */
  timestamp: string;
  data: ShownMessage[];
}

/** All others are notices, which do not name who wrote the messages after them. */
const written: readonly ChatMessage['type'][] = ['text', 'activity', 'appointment'];

const isSameRun = (one: ShownMessage, other: ShownMessage | undefined) =>
  other?.from.id === one.from.id && other.direction === one.direction && [one, other].every(({ type }) => written.includes(type));

function addGroupMetaData(messages: ShownMessage[]): ShownMessage[] {
  return messages.map((message, index) => {
    const isLast = !isSameRun(message, messages[index - 1]);
    const isFirst = message.direction === 'from_therapist' && !isSameRun(message, messages[index + 1]);
    return { ...message, ...(isLast && { isLastInGroup: true }), ...(isFirst && { isFirstInGroup: true }) };
  });
}

/** Cuts a conversation into the days of the patient's own time zone. Everything stays newest first. */
export function prepareRawMessageData(messages: readonly ChatMessage[], userId: number): MessageDaySection[] {
  const sections: (MessageDaySection & { day: string })[] = [];
  for (const message of messages) {
    const day = dates.localizedDateFormatCompact(message.created_at);
    const timestamp = message.created_at;
    const shown: ShownMessage = { ...message, direction: message.to.id === userId ? 'from_therapist' : 'from_patient' };
    const open = sections.at(-1);
    if (open?.day !== day) sections.push({ day, timestamp, data: [shown] });
    else {
      open.data.push(shown);
      open.timestamp = timestamp;
    }
  }
  return sections.map(({ timestamp, data }) => ({ timestamp, data: addGroupMetaData(data) }));
}
